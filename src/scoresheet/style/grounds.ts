import type { NumberedZone, Zone, ZoneColors } from "./zones";

type Colors = ZoneColors<string> | undefined;

/** The first of these zones that the sheet gives a colour. */
const first = (colors: Colors, ...zones: (Zone | NumberedZone)[]) => {
  for (const zone of zones) if (colors?.[zone]) return colors[zone];
  return undefined;
};

/** The first row and the first column count as even. */
const parity = <Even extends string, Odd extends string>(index: number, even: Even, odd: Odd) =>
  index % 2 === 0 ? even : odd;

/** What colour a row, a player's column or a cell has, for whatever is drawn there. Rows and columns count from 0. */
export const groundOf = {
  headerColumn: (colors: Colors, column: number) =>
    first(colors, parity(column, "headerEven", "headerOdd"), "headerOthers"),
  nameColumn: (colors: Colors, column: number) =>
    colors?.[parity(column, "playersLineEven", "playersLineOdd")],
  name: (colors: Colors, column: number) => first(colors, `player${column + 1}`, "playersLineOthers"),

  row: (colors: Colors, row: number) =>
    first(colors, `scoreLine${row + 1}`, "scoreLines", parity(row, "evenScoreLines", "oddScoreLines")),
  /** Within the gaps above and below it. */
  rowBand: (colors: Colors, row: number) =>
    first(colors, "scoreLinesGap", parity(row, "evenScoreLinesGap", "oddScoreLinesGap")),
  firstCell: (colors: Colors, row: number) =>
    colors?.noBackgroundFirstScoreColumn?.includes(row) ? undefined : colors?.firstScoreColumn,
  item: (colors: Colors, row: number) => first(colors, `firstScoreColumnLine${row + 1}`, "items"),
  column: (colors: Colors, column: number) =>
    first(colors, `scoreColumnPlayer${column + 1}`, parity(column, "evenScoreColumns", "oddScoreColumns")),
  cell: (colors: Colors, row: number) =>
    colors?.noBackgroundInputsPoints?.includes(row)
      ? undefined
      : first(colors, "inputsPoints", parity(row, "inputsPointsEven", "inputsPointsOdd")),

  total: (colors: Colors, column: number) =>
    first(
      colors,
      `lastLinePlayer${column + 1}`,
      parity(column, "lastLineEven", "lastLineOdd"),
      "lastLineOthers",
    ),

  above: (colors: Colors, column: number) =>
    first(
      colors,
      `extraScrollTopPlayer${column + 1}`,
      parity(column, "extraScrollTopEvenGap", "extraScrollTopOddGap"),
      "extraScrollTopOthers",
    ),
  below: (colors: Colors, column: number) =>
    first(
      colors,
      `extraScrollBottomPlayer${column + 1}`,
      parity(column, "extraScrollBottomEven", "extraScrollBottomOdd"),
      "extraScrollBottomOthers",
    ),
};
