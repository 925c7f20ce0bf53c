import { colors } from "./colors";
import { scale } from "./scale";

/** Measures shared by the whole interface: layout points and milliseconds. */
export const sg = {
  paddingScreenContainer: scale(6),
  rowGapScrollView: scale(8),
  paddingTopScrollView: scale(12),
  paddingBottomScrollView: scale(16),
  borderWidth: { xs: scale(1.25), sm: scale(1.5), md: scale(1.75) },
  /** Of the solid shadow blocks. */
  shadowOffset: { sm: scale(1.5), md: scale(1.75) },
  /** The soft shadow of the chart card, the same in both modes. */
  boxShadow: {
    shadowColor: colors.light.shadow,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 3.84,
    elevation: 5,
  },
  durations: {
    buttonsCardPressed: 100,
    buttonWidePressed: 200,
    buttonWideRotate: 250,
    controllerBooleanIconEffect: 200,
    controllerEye: 200,
    errorTranslate: 100,
    selectorColorOpen: 200,
    selectorColorClose: 250,
    animDices: 300,
  },
};
