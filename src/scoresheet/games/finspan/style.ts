/*
 * Sets the measures, fonts, lines and colours of the sheet. Lines come in two sets that complement
 * each other: large solid ones below the names and beside the first column, dashed ones between
 * the players and between the rows. One deep blue serves borders, labels and totals by day.
 */
import { c, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

const deep = { light: "#132a4b" };
/**
 * Given for dark mode only; the opacity 55 is 85 in 255, a third.
 */
const shade = { dark: "#00000055" };

export const style: SpecificStyle = {
  widthFirstColumn: () => scale(106),
  heightExtraTop: scale(8),
  heightExtraBottom: scale(20),
  bottomOffset: 1,
  thickness: scale(1),
  thicknessLarge: { light: scale(2), dark: scale(1.5) },
  border: {
    playersLineBottomLarge: true,
    playerLineVerticalFirstLarge: true,
    scoreLinesVerticalFirstLarge: true,
    lastLineVerticalFirstLarge: true,
    extraScrollTopVerticalFirstLarge: true,
    extraScrollBottomVerticalFirstLarge: true,
  },
  borderDashed: {
    strokeDasharray: "1, 2",
    playerLineVerticalOthers: true,
    scoreLinesVerticalOthers: true,
    scoreLinesHorizontal: true,
    lastLineVerticalOthers: true,
    extraScrollTopVerticalOthers: true,
    extraScrollBottomVerticalOthers: true,
  },
  font: c.fontCardenioModernBold.fontFamily,
  fontItemsText: c.fontCardenioModernRegular.fontFamily,
  fontSizePlayersNames: () => 0.6,
  translateYPlayersNames: () => -0.02,
  // There is a single step: up to four players share 0.6, and five drop to 0.4. The totals below
  // do the same, from 0.65 to 0.45.
  fontSizeInputsPoints: (numberOfPlayers) => (numberOfPlayers === 5 ? 0.4 : 0.6),
  translateYInputsPoints: -0.05,
  fontSizeFinalScore: (numberOfPlayers) => (numberOfPlayers === 5 ? 0.45 : 0.65),
  fontSizeSigma: 0.54,
  // Lifts the word by 3 percent of the last line, that is by 3 at a height of 100.
  sigmaStyles: (heightLastLine) => ({ transform: [{ translateY: -0.03 * heightLastLine }] }),
  // Moves the label's box to the left edge; the left alignment in the text style is needed as
  // well, for the lines within a label that wraps.
  itemViewStyle: () => ({ ...c.itemsStart, paddingLeft: scale(4) }),
  itemTextStyle: (heightLineBase) => ({
    fontSize: 0.32 * heightLineBase,
    lineHeight: 0.37 * heightLineBase,
    textAlign: "left",
  }),
  borderColor: deep,
  textPlayersNames: { light: "#007386" },
  textItems: deep,
  textInputPoints: { light: "#132a4bbf" },
  sigma: deep,
  textFinalScore: deep,
  refreshButton: { light: "#132a4b55" },
  tab: { light: "#007386", dark: "#056174" },
  keyboardToolbar: {
    lightBackground: "#007386",
    lightDisabled: "#056174",
    lightPrimary: twColors.neutral[50],
  },
  modal: "blue",
  backgroundColor: {
    playersLineOthers: shade,
    extraScrollTop: shade,
    scoreLines: shade,
    lastLine: shade,
  },
};
