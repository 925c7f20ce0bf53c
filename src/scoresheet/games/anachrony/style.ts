/*
 * Makes the styles of two related games from one function, which takes the row indexes in which
 * they differ. Those indexes decide which rows get penalty colours, where vertical lines are left
 * out and which points move away from the frame. The rest of the look is common to both.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * Row indexes count from 0 and must fit the list of items the style is used with.
 */
type Rows = {
  /**
   * Points in this row move up by 0.08 of the line height and those in row 0 move down by as much,
   * away from the frame.
   */
  last: number;
  /** Heads the rows below it, so that no lines part its fields. */
  heading: number;
  /** Cost points. */
  penalties: number[];
};

/**
 * Turns indexes that count from 0 into keys that count from 1: rows 2 and 7 with "scoreLine" give
 * `scoreLine3` and `scoreLine8`. The keys are put together at run time, so the compiler does not
 * catch a misspelt name.
 */
const byRow = <Value>(rows: number[], name: string, value: Value) =>
  Object.fromEntries(rows.map((row) => [`${name}${row + 1}`, value]));

const night = { dark: "#0a0a0a44" };
const totals = { light: "#a6a4b280", dark: "#514f5e99" };

/**
 * The penalty entries are spread after the general ground of the rows. They have keys of their
 * own, so they stand beside `scoreLines` and do not replace it.
 */
const styleOf = ({ last, heading, penalties }: Rows): SpecificStyle => ({
  backgroundImageContentFit: "fill",
  // Low morale costs points, high morale brings some.
  minusKeyboardIndexLines: [3],
  itemsTranslateX: -0.005,
  thickness: scale(3),
  bottomOffset: 1.3,
  itemViewStyle: () => c.justifyStart,
  // Both values follow the line height: at 50 the text is 22.5 high and starts 1 below the top.
  itemTextStyle: (heightLineBase) => ({ paddingTop: 0.02 * heightLineBase, fontSize: 0.45 * heightLineBase }),
  // Lifts the pictures slightly, row 5 a little more: at a line height of 100 it moves up by 4,
  // the others by 3.
  itemOtherStyles: (heightLine) =>
    Array.from({ length: 13 }, (_, row) => ({
      transform: [{ translateY: (row === 5 ? -0.04 : -0.03) * heightLine }],
    })),
  border: {
    ...columnLines("", ""),
    playersTop: true,
    playersLineBottom: true,
    scoreLinesHorizontal: true,
    noScoreLinesVerticalOthersIndexes: [heading],
  },
  backgroundColor: {
    extraScrollTop: night,
    playersLineOthers: night,
    scoreLines: night,
    ...byRow(penalties, "scoreLine", { light: "#eccdc5", dark: "#7c463899" }),
    lastLineOthers: totals,
    extraScrollBottomOthers: totals,
  },
  modal: "purple",
  borderColor: { light: "#40385b", dark: twColors.neutral[500] },
  refreshButton: { light: "#9290ca" },
  tab: { light: "#5a4c81", dark: "#40385b" },
  textPlayersNames: { light: "#40385b", dark: "#7e76bb" },
  textInputPoints: { light: "#68589d", dark: twColors.neutral[300] },
  ...byRow(penalties, "textInputPointsLine", { light: "#9e1c16", dark: "#fca5a5" }),
  textItems: { light: "#40385b", dark: "#5a4c81" },
  textFinalScore: { light: "#302a41" },
  keyboardToolbar: { lightBackground: "#5a4c81", lightDisabled: "#40385b", lightPrimary: "#302a41" },
  // Away from the lines that frame the fields.
  inputPointsOtherStyles: (row, column, heightLine, widthColumn) => ({
    transform: [
      { translateY: heightLine * ({ 0: 0.08, [last]: -0.08 }[row] ?? 0) },
      { translateX: column === 0 ? 0.03 * widthColumn : 0 },
    ],
  }),
  font: c.fontOrbitronBold.fontFamily,
  fontSizePlayersNames: () => 0.6,
  fontSizeInputsPoints: () => 0.55,
  fontSizeFinalScore: () => 0.6,
  translateYInputsPoints: -0.05,
  translateYFinalScore: 0.02,
});

/**
 * `lowestRow` is added for this game alone, after the common values.
 */
export const base: SpecificStyle = {
  ...styleOf({ last: 13, heading: 8, penalties: [2, 7] }),
  lowestRow: scale(21.5),
};
export const fracturesOfTime = styleOf({ last: 12, heading: 9, penalties: [2, 7, 12] });
