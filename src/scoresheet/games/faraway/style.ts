/*
 * Holds the measures, lines, fonts and colours of the sheet, with functions where a size depends
 * on the number of players or on the row height. The three numbered colours are used by this
 * game's own sheet for its line and its plates.
 */
import { c, colors, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

const { neutral } = twColors;

/**
 * The nine ones are the rows, and the 1.83 after them makes the last line tall enough for the
 * plates. In the backgrounds rows count from 1, so scoreLine9 is the row that the sheet calls 8.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [1.31, 0.17, ...Array<number>(9).fill(1), 1.83, 0],
  bottomOffset: 1.1,
  thickness: scale(1),
  thicknessLarge: scale(2),
  darkHeaderShadow: true,
  borderDashed: {
    strokeDasharray: "2, 1",
    playerLineVerticalOthers: true,
    scoreLinesVerticalFirst: true,
    scoreLinesVerticalOthers: true,
    inputsPointsHorizontal: true,
  },
  font: c.fontTitanOne.fontFamily,
  fontSizePlayersNames: (numberOfPlayers) => ({ 5: 0.32, 6: 0.28 })[numberOfPlayers] ?? 0.42,
  translateYPlayersNames: () => -0.03,
  fontSizeInputsPoints: (numberOfPlayers) => (numberOfPlayers === 6 ? 0.4 : 0.45),
  // A smaller share than the points have, though the last line is 1.83 times as high as a row.
  fontSizeFinalScore: (numberOfPlayers) => (numberOfPlayers === 6 ? 0.2 : 0.25),
  translateYFinalScore: -0.01,
  // Size and shift both follow the row height: at a height of 40 the letters measure 26 and are
  // lifted by 0.8.
  itemTextStyle: (heightLineBase) => ({
    fontSize: 0.65 * heightLineBase,
    transform: [{ translateY: -0.02 * heightLineBase }],
  }),
  refreshButtonStyles: c.justifyStart,
  // The rule above the sanctuaries; what the totals stand on, and its edge.
  color1: { light: "#7f7085", dark: "#706175" },
  color2: { light: "#fdf6e9", dark: "#00000077" },
  color3: { light: "#392243", dark: "#fdf6e966" },
  borderColor: { light: "#122e3f" },
  textItems: { light: "#392243", dark: "#613b74" },
  textPlayersNames: { light: `${neutral[950]}cc` },
  textFinalScore: { light: neutral[800] },
  sigma: { light: colors.light.textInverted },
  refreshButton: { light: neutral[500], dark: neutral[500] },
  tab: { light: "#704388", dark: "#613b74" },
  keyboardToolbar: { lightBackground: "#704388", lightDisabled: "#613b74", lightPrimary: "#2f183a" },
  modal: "purple",
  backgroundColor: {
    evenScoreColumns: { light: "#0000000d", dark: "#ffffff0d" },
    scoreLine9: { light: "#7f708533", dark: "#7f708533" },
    lastLine: { light: "#f16830", dark: "#f1683099" },
  },
};
