import { Easing, FadeIn, FadeOut } from "react-native-reanimated";
import { c } from "./c";
import { scale } from "./scale";
import { sg } from "./sg";

/** Measures of single components, under the component's name. */
export const sc = {
  buttonContainer: { animation: sg.durations.buttonsCardPressed },
  buttonWide: {
    fontFamily: {
      title: c.fontSemibold.fontFamily,
      subtitle: c.fontRegular.fontFamily,
      placeholder: c.fontMedium.fontFamily,
    },
    fontSize: { title: c.textXl.fontSize, subtitle: c.textLg.fontSize },
    height: scale(42),
    paddingHorizontal: scale(9),
    paddingTop: scale(6),
    paddingBottom: scale(10),
    durationRotate: sg.durations.buttonWideRotate,
    durationPressed: sg.durations.buttonWidePressed,
    flippedContent: {
      iconSize: scale(26),
      textFontFamily: c.fontMedium.fontFamily,
      fontSize: c.textSm.fontSize,
    },
    borderRadius: c.roundedMd.borderRadius,
    shadowOffset: sg.shadowOffset.md,
    borderWidth: sg.borderWidth.md,
  },
  card: { heightLine: scale(38) },
  controllerBoolean: { durationIcon: sg.durations.controllerBooleanIconEffect },
  controllerEye: { width: scale(32) },
  errorMessage: { duration: sg.durations.errorTranslate },
  header: { height: scale(42), heightContent: scale(36) },
  label: { height: scale(32) },
  labelAndControllerEye: { marginRight: scale(5) },
  /** The dimming of dialogs and the bottom band. */
  modal: {
    entering: FadeIn.duration(100).easing(Easing.linear),
    exiting: FadeOut.duration(100).easing(Easing.linear),
  },
  iconSquareBorder: { borderWidth: sg.borderWidth.sm, borderRadius: c.roundedXs.borderRadius },
  subFieldPlayerContainer: {
    durationOpen: sg.durations.selectorColorOpen,
    durationClose: sg.durations.selectorColorClose,
  },
  separator: { height: scale(5.5) },
  squareForm: { padding: scale(3.75), aspectRatio: 1.05 },
};
