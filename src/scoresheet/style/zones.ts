/** The places of a sheet that can have a ground of their own, from the whole screen down to single cells. */
type Zone =
  | "screen"
  | "scrollView"
  /** Behind the sheet: below the banner of a running game, and not moved by it. */
  | "scoreSheetDynamic"
  | "scoreSheetStatic"
  | "gameStatusTemplate"
  | "scoreLinesTemplate"
  | "lastLineTemplate"
  | "extraBottom"
  | "header"
  | "statusBar"
  | "extraTop"
  | "gameStatus"
  | "headerFirst"
  | "headerEven"
  | "headerOdd"
  | "headerOthers"
  | "playersLine"
  | "playersLineFirst"
  | "playersLineEven"
  | "playersLineOdd"
  | "playersLineOthers"
  | "playersLineExtraRight"
  | "scoreLinesContainer"
  | "scoreLines"
  | "evenScoreLines"
  | "oddScoreLines"
  | "scoreLinesGap"
  | "evenScoreLinesGap"
  | "oddScoreLinesGap"
  | "inputsPointsColumns"
  | "evenScoreColumns"
  | "oddScoreColumns"
  | "inputsPoints"
  | "inputsPointsEven"
  | "inputsPointsOdd"
  | "firstScoreColumnGap"
  | "firstScoreColumn"
  | "items"
  | "scoresLinesExtraRight"
  | "lastLine"
  | "lastLineFirst"
  | "lastLineEven"
  | "lastLineOdd"
  | "lastLineOthers"
  | "lastLineExtraRight"
  | "extraScrollTop"
  | "extraScrollTopFirst"
  | "extraScrollTopEvenGap"
  | "extraScrollTopOddGap"
  | "extraScrollTopOthers"
  | "extraScrollBottomFirst"
  | "extraScrollBottomEven"
  | "extraScrollBottomOdd"
  | "extraScrollBottomOthers";

/** Single rows and player columns. */
type Row = "scoreLine" | "scoreLineGap" | "inputsPointsLine" | "inputsPoints" | "firstScoreColumnLine";
type Column =
  "player" | "scoreColumnPlayer" | "lastLinePlayer" | "extraScrollTopPlayer" | "extraScrollBottomPlayer";

/** They are counted from 1. */
type NumberedZone = `${Row | Column}${number}`;

export type ZoneColors<Color> = { [Name in Zone | NumberedZone]?: Color } & {
  /** Rows whose cells, or first cell, stay without a ground. */
  noBackgroundInputsPoints?: number[];
  noBackgroundFirstScoreColumn?: number[];
};

/** Each row or player column in its colour, from the first on. */
export const inOrder = <Color>(zone: Row | Column, colors: Color[]): ZoneColors<Color> =>
  Object.fromEntries(colors.map((color, index) => [`${zone}${index + 1}`, color]));

/** Whole columns of one colour each, however far the sheet is pulled: what stands before the rows, then the players. */
export const columnTints = <Color>(first: Color, players: Color[]): ZoneColors<Color> => ({
  playersLineFirst: first,
  firstScoreColumn: first,
  lastLineFirst: first,
  extraScrollTopFirst: first,
  extraScrollBottomFirst: first,
  ...inOrder("player", players),
  ...inOrder("scoreColumnPlayer", players),
  ...inOrder("lastLinePlayer", players),
  ...inOrder("extraScrollTopPlayer", players),
  ...inOrder("extraScrollBottomPlayer", players),
});

/** The first of these grounds that the sheet has. */
export const ground = (colors: ZoneColors<string> | undefined, ...zones: (Zone | NumberedZone)[]) => {
  for (const zone of zones) if (colors?.[zone]) return colors[zone];
  return undefined;
};

/** The first row and the first column count as even. */
export const parity = <Even extends string, Odd extends string>(index: number, even: Even, odd: Odd) =>
  index % 2 === 0 ? even : odd;
