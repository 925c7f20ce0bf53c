/*
 * Sets the look of the pad: paper and ink colours, a full grid with heavier lines around the sums,
 * and letter sizes that shrink with more players. numberOfDice and shareOfDie are exported because
 * Sheet.tsx draws the dice over the first column, while the padding here keeps the words clear of
 * them. The label functions get the base row height and work out their sizes from it.
 */
import { c, colors, scale } from "@/theme";
import { fullGrid } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const paper = { light: "#fafafa", dark: "#0a0a0a66" };
const sum = { light: "#3ba3dc40", dark: "#0a0a0a88" };
const ink = { light: colors.light.text, dark: colors.dark.borderScoreSheet };
const blue = "#2a93cd";
const deepBlue = "#1b75ae";

/**
 * Counted from 0, as in rule.ts. The keys scoreLine7, scoreLine8 and scoreLine16 below name the
 * same rows with numbers one higher.
 */
const isSum = (row: number) => row === 6 || row === 7 || row === 15;
/** The rows that have a die beside their word. */
export const numberOfDice = 6;
/**
 * Part of a row's height. It sets both the drawn die and the room kept for it, so change it only
 * here.
 */
export const shareOfDie = 0.67;

/** Of the words before the rows and the totals. */
const sizeOfLabels = (heightLineBase: number) => Math.max(0.4 * heightLineBase, scale(11));
const points = (numberOfPlayers: number) => (numberOfPlayers > 5 ? 0.5 : 0.6);

/**
 * In border, fullGrid has to be spread first: the entries after it swap two of its thin lines for
 * thick ones.
 */
export const style: SpecificStyle = {
  bottomOffset: 1.5,
  heightExtraTop: scale(30),
  heightExtraBottom: scale(24),
  widthFirstColumn: () => scale(120),
  // The dice: edge, face and pips.
  color1: ink,
  color2: { light: "#fafafa", dark: "#171717" },
  color3: ink,
  backgroundColor: {
    gameStatus: { light: "#fafafa", dark: "#0a0a0a55" },
    playersLine: paper,
    scrollView: paper,
    scoreLine7: sum,
    scoreLine8: sum,
    scoreLine16: sum,
  },
  borderColor: { light: "#3ba3dc" },
  thickness: scale(1),
  thicknessLarge: scale(1.75),
  border: {
    ...fullGrid,
    playersLineBottom: false,
    playersLineBottomLarge: true,
    scoreLinesHorizontalLargeIndexes: [5, 6, 7, 14],
    lastLineTop: false,
    lastLineTopLarge: true,
  },
  modal: "blue",
  tab: { light: blue, dark: deepBlue },
  keyboardToolbar: { lightBackground: blue, lightDisabled: deepBlue, lightPrimary: "#102b41" },
  font: c.fontSemibold.fontFamily,
  fontItemsText: c.fontMedium.fontFamily,
  fontInputsPoints: c.fontRegular.fontFamily,
  fontSubtotal: c.fontMedium.fontFamily,
  // Up to four players get 0.65, five get 0.55 and six or more 0.5.
  fontSizePlayersNames: (numberOfPlayers) =>
    numberOfPlayers > 5 ? 0.5 : numberOfPlayers === 5 ? 0.55 : 0.65,
  translateYPlayersNames: () => -0.04,
  itemTextNumberOfLines: () => 1,
  // The size is 0.4 of the base height but never under scale(11), so words stay readable in low
  // rows. The sums are set in a heavier font.
  itemTextStyle: (heightLineBase, row) => ({
    fontSize: sizeOfLabels(heightLineBase),
    textAlign: "left",
    fontFamily: isSum(row) ? c.fontSemibold.fontFamily : c.fontMedium.fontFamily,
  }),
  // Rows 0 to 5 leave room for the die with scale(4) on either side of it: at a base height of 30
  // that is 20.1 plus twice scale(4). The other rows keep scale(4) alone. Dice measures by the
  // row's own height, so the two fit as long as these rows have the base height.
  itemViewStyle: (_height, row, heightLineBase) => ({
    paddingLeft: scale(4),
    paddingRight: scale(4) + (row < numberOfDice ? shareOfDie * heightLineBase + scale(4) : 0),
  }),
  // Same size and side as the row labels, so that the word for the grand total lines up with them.
  sigmaTextStyle: (heightLineBase) => ({ fontSize: sizeOfLabels(heightLineBase), textAlign: "left" }),
  fontSizeInputsPoints: points,
  fontSizeFinalScore: points,
};
