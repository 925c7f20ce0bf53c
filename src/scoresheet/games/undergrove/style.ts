/*
 * Sets the measures, lines and colours of the undergrove sheet. Small colour pairs are shared
 * between many settings, and block spreads them over the rows of a group. Row indexes here follow
 * the order of the game's items, and sizeOfLabels is also used by the drawn total label, so both
 * change together.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { Pair, SpecificStyle } from "../../style/specificStyle";
import type { ZoneColors } from "../../style/zones";

/** Thin lines between the blocks. */
const spacers = [0, 5, 13, 16];

const ink = { light: "#231f20" };
const black = { light: "#1a1a1a" };
/**
 * The last two hex digits are opacity: de is 222/255, about 0.87, and 99 is 0.6, so the background
 * shows through.
 */
const white = { light: "#fafafade", dark: "#26262699" };
const stone = { light: "#bdbcbcde", dark: "#0a0a0a99" };

/** Rows of one kind, with a stronger colour behind what they count. */
const block = (rows: number[], label: Pair<string>, points: Pair<string>): ZoneColors<Pair<string>> =>
  Object.fromEntries(
    rows.flatMap((row) => [
      [`firstScoreColumnLine${row + 1}`, label],
      [`inputsPointsLine${row + 1}`, points],
    ]),
  );

/**
 * Keyed by row index: 4 closes the goals, 12 the trees.
 */
const sums: Record<number, { color: string }> = { 4: { color: "#104d6a" }, 12: { color: "#3b4838" } };

/** Of the narrow letters before the rows. */
export const sizeOfLabels = (heightLineBase: number) => Math.max(0.4 * heightLineBase, scale(13));

/**
 * Row r has its height at index r + 2: rows 0, 5, 13 and 16 get 0.18 at indexes 2, 7, 15 and 18.
 * The background keys count from one instead, so block turns row 4 into firstScoreColumnLine5.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [1, 0, 0.18, 1, 1, 1, 1, 0.18, 1, 1, 1, 1, 1, 1, 1, 0.18, 1, 1, 0.18, 1, 0],
  heightExtraBottom: scale(25),
  widthFirstColumn: () => scale(75),
  bottomOffset: 1.5,
  thickness: scale(1.5),
  borderColor: ink,
  border: {
    ...columnLines("", "", { top: false }),
    noScoreLinesVerticalFirstIndexes: spacers,
    noScoreLinesVerticalOthersIndexes: spacers,
    playersLineTop: true,
    playersLineBottom: true,
    scoreLinesHorizontal: true,
    lastLineTop: true,
    lastLineBottom: true,
  },
  backgroundColor: {
    playersLineFirst: { light: "#d4d4d4e5", dark: "#0a0a0a99" },
    playersLineOthers: white,
    ...block(
      [1, 2, 3, 4],
      { light: "#70d1f6d4", dark: "#0c5d8099" },
      { light: "#dbf4fdde", dark: "#09384899" },
    ),
    ...block(
      [6, 7, 8, 9, 10, 11, 12],
      { light: "#a6b4a1e5", dark: "#3b483899" },
      { light: "#dee3dade", dark: "#282c2199" },
    ),
    ...block([14, 15], stone, white),
    lastLineFirst: stone,
    lastLineOthers: white,
    extraScrollBottomFirst: stone,
    extraScrollBottomOthers: white,
  },
  // The tree: its needles, its outline.
  color1: { light: "#fafafa", dark: "#e5e5e5" },
  color2: { light: "#231f20", dark: "#0a0a0a" },
  // The cubes: nitrogen, potassium, phosphorus, their edges, and carbon's own.
  color3: { light: "#6fd0e8", dark: "#38b6d8" },
  color4: { light: "#8a3f83", dark: "#8a3f83" },
  color5: { light: "#f7911b", dark: "#e8750e" },
  color6: { light: "#231f20", dark: "#d4d4d4" },
  color7: { light: "#fafafa", dark: "#0a0a0a" },
  modal: "green",
  refreshButton: { light: "#737373e5" },
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
  textPlayersNames: black,
  textItems: ink,
  textInputPoints: { light: "#1a1a1abf" },
  // Rows without an entry in sums give undefined, as does dark mode for all rows.
  subtotalTextStyle: (row, mode) => (mode === "light" ? sums[row] : undefined),
  sigma: ink,
  textFinalScore: black,
  tab: { light: "#4f7a5f", dark: "#436c53" },
  keyboardToolbar: { lightBackground: "#4f7a5f", lightDisabled: "#436c53", lightPrimary: "#121c17" },
  translateYPlayersNames: () => -0.03,
  // With a line height of 40 the letters get 0.4 * 40 = 16, unless scale(13) is larger; that is
  // the lower limit on low rows.
  itemTextStyle: (heightLineBase) => ({ fontSize: sizeOfLabels(heightLineBase) }),
  itemTextNumberOfLines: () => 1,
  // Takes no notice of the number of players, so points keep one share however narrow the columns
  // get.
  fontSizeInputsPoints: () => 0.7,
  translateYInputsPoints: -0.03,
  fontSizeSubtotal: () => 0.75,
  fontSizeFinalScore: () => 0.67,
  font: c.fontDimbo.fontFamily,
};
