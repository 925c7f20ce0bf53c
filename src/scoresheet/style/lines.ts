/** Heavier or lighter than the sheet's normal line, or two of those side by side. */
type Weight = "" | "Thin" | "Large" | "Double";

/** Through which a column's line runs. */
export type ColumnZone =
  | "playerLineVertical"
  | "scoreLinesVertical"
  | "lastLineVertical"
  | "extraScrollTopVertical"
  | "extraScrollBottomVertical";

/** Left of the first player, or left of every other. */
type ColumnLine = `${ColumnZone}${"First" | "Others"}${Weight}`;

type Line =
  | ColumnLine
  | "playersLineTop"
  | `playersLineBottom${Weight}`
  | "playersTop"
  | "playersBottom"
  | "playersBottomLarge"
  | "logoBottom"
  | "logoBottomLarge"
  | `scoreLinesHorizontal${Weight}`
  | "inputsPointsHorizontal"
  | "firstColumnHorizontal"
  | `lastLineTop${Weight}`
  | "lastLineBottom"
  | "finalScoresTop"
  | "finalScoresBottom";

/** Rows that go without a line, or that alone have one. */
type RowList =
  | "noScoreLinesHorizontalIndexes"
  | "scoreLinesHorizontalLargeIndexes"
  | "noScoreLinesVerticalFirstIndexes"
  | "noScoreLinesVerticalOthersIndexes"
  | "noInputsPointsHorizontalIndexes"
  | "noFirstColumnHorizontalIndexes";

export type SheetLines = { [Name in Line]?: boolean } & { [Name in RowList]?: number[] };

/** The lines beside the player columns, from the status bar's edge to the end of the sheet's scrolling. */
export const columnLines = (
  first: Weight,
  others: Weight,
  { top = true, bottom = true } = {},
): SheetLines => {
  const zones: ColumnZone[] = ["playerLineVertical", "scoreLinesVertical", "lastLineVertical"];
  if (top) zones.push("extraScrollTopVertical");
  if (bottom) zones.push("extraScrollBottomVertical");
  return Object.fromEntries(
    zones.flatMap((zone) => [
      [`${zone}First${first}`, true],
      [`${zone}Others${others}`, true],
    ]),
  );
};

/** One line beside every player, below the names and every row, and above the totals. */
export const fullGrid: SheetLines = {
  ...columnLines("", ""),
  playersLineBottom: true,
  scoreLinesHorizontal: true,
  lastLineTop: true,
};
