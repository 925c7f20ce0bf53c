/*
 * Sets the look of a sheet whose rows differ greatly in height, since two of them hold a whole
 * list of stones. Columns are told apart by alternating translucent whites, and the first column
 * is shaded in dark mode. The line heights have to agree with the cells that the game's rule
 * defines.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { columnTints } from "../../style/zones";

/** Beside the rows' points, the sheet keeps the stones of each colour and what they earn. */
const cellsWithoutRow = 12;

const brown = { light: "#462921" };
const papyrus = { light: "#fffce1" };
const shade = { dark: "#00000077" };
/**
 * Even columns get a quarter of white, odd ones half: 40 is 64 out of 255, and 80 is 128.
 */
const even = { light: "#ffffff40" };
const odd = { light: "#ffffff80", dark: "#00000033" };
/**
 * Only four or five players get the smaller letters; any other number gets 0.65.
 */
const letters = (numberOfPlayers: number) => (numberOfPlayers === 4 || numberOfPlayers === 5 ? 0.6 : 0.65);

/**
 * In coeffsHeightLines, the pyramid takes 3.61, the tomb 2.71 and the rows after them 1 each. The
 * twelve zeros give no height to cells 4 to 15, which are shown inside those two rows; then 0.93
 * is for the total. A cell added to the rule needs another zero.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [1.17, 0, 3.61, 1, 2.71, 1, ...Array<number>(cellsWithoutRow).fill(0), 0.93, 0],
  widthFirstColumn: () => scale(60),
  heightExtraTop: scale(20),
  heightExtraBottom: scale(20),
  bottomOffset: 1.15,
  shadowBorder: { top: true, bottom: true },
  thickness: scale(1.5),
  thicknessLarge: scale(2),
  borderColor: brown,
  border: {
    ...columnLines("", ""),
    playersLineBottomLarge: true,
    scoreLinesHorizontalLarge: true,
    lastLineTopLarge: true,
  },
  backgroundColor: {
    scoreSheetStatic: { dark: "#00000044" },
    ...columnTints(shade, []),
    playersLineEven: even,
    playersLineOdd: odd,
    extraScrollTopEvenGap: even,
    extraScrollTopOddGap: odd,
    evenScoreColumns: even,
    oddScoreColumns: odd,
    lastLineEven: even,
    lastLineOdd: odd,
    extraScrollBottomEven: even,
    extraScrollBottomOdd: odd,
  },
  // Pointers and braces.
  color1: { light: "#6f453d", dark: twColors.neutral[500] },
  modal: "orange",
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
  refreshButton: { light: "#7d4f40" },
  logo: { light: "#fef8bd" },
  // Lifts the logo by 2% of the line's height, 1.6 for a line of 80.
  logoImageStyles: (heightPlayerLine) => ({ transform: [{ translateY: -0.02 * heightPlayerLine }] }),
  textPlayersNames: brown,
  textItems: papyrus,
  textInputPoints: brown,
  sigma: papyrus,
  textFinalScore: brown,
  tab: { light: "#bf4100", dark: "#a33809" },
  keyboardToolbar: { lightBackground: "#bf4100", lightDisabled: "#a33809", lightPrimary: "#471503" },
  font: c.fontNorseBold.fontFamily,
  fontSizePlayersNames: (numberOfPlayers) => ({ 1: 0.6, 5: 0.45 })[numberOfPlayers] ?? 0.55,
  itemTextNumberOfLines: () => 1,
  fontSizeItems: 0.4,
  fontSizeInputsPoints: letters,
  translateYInputsPoints: -0.04,
  fontSizeSigma: 0.4,
  fontSizeFinalScore: letters,
  translateYFinalScore: 0.02,
};
