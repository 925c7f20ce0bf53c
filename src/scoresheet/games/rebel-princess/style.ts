/*
 * Holds the colours, row heights and type sizes of this sheet. Names, points and totals get their
 * sizes from functions of the number of players, and the stroke components read the border colour
 * from here. Most colours come as a light and dark pair.
 */
import { c, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

const { neutral } = twColors;
const slate = "#767483";
const apricot = "#d06e28";

/**
 * The minus key is listed for the five item rows, by index from 0. The height factors also cover
 * the lines before and after those rows, so the two lists don't share their indexes.
 */
export const style: SpecificStyle = {
  minusKeyboardIndexLines: [0, 1, 2, 3, 4],
  coeffsHeightLines: [0.6, 0, 1, 1, 1, 1, 1, 1, 0],
  heightExtraTop: scale(128),
  heightExtraBottom: scale(32),
  bottomOffset: 1,
  // Of the brush strokes, which stand in for lines.
  borderColor: { light: "#5e5c69", dark: neutral[400] },
  backgroundColor: {
    screen: { light: neutral[50] },
    playersLine: { dark: `${neutral[950]}88` },
    scrollView: { dark: `${neutral[950]}55` },
  },
  // The crown and the skull behind the points.
  color1: { light: slate, dark: slate },
  color2: { light: "#92babf", dark: "#456c75" },
  modal: "teal",
  refreshButtonStyles: { paddingRight: scale(4) },
  refreshButton: { light: "#94929e", dark: neutral[600] },
  textPlayersNames: { light: "#6b9da5", dark: "#92babf" },
  textItems: { light: "#899649", dark: "#899649" },
  textInputPoints: { light: "#456c75", dark: "#6b9da5" },
  sigma: { light: "#5e5c69", dark: slate },
  textFinalScore: { light: "#4e4d57", dark: "#94929e" },
  tab: { light: apricot, dark: apricot },
  keyboardToolbar: { lightBackground: apricot, lightDisabled: apricot, lightPrimary: "#3c130c" },
  font: c.fontAlegreyaBold.fontFamily,
  // Five or six players get smaller names, and any other number falls through to 0.7.
  fontSizePlayersNames: (numberOfPlayers) => ({ 5: 0.65, 6: 0.6 })[numberOfPlayers] ?? 0.7,
  translateYPlayersNames: () => -0.03,
  // A share of the height, so the shift grows with the row: 40 high moves the item up by 2.
  itemViewStyle: (height) => ({ transform: [{ translateY: -0.05 * height }] }),
  fontSizeInputsPoints: (numberOfPlayers) => ({ 5: 0.45, 6: 0.4 })[numberOfPlayers] ?? 0.5,
  translateYInputsPoints: -0.08,
  fontSizeFinalScore: (numberOfPlayers) => ({ 5: 0.45, 6: 0.38 })[numberOfPlayers] ?? 0.55,
  translateYFinalScore: -0.04,
};
