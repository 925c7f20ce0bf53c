/** The places of a sheet that can have a ground of their own, from the whole screen down to single cells. */
export type Zone =
  | "screen"
  | "scrollView"
  /** Behind the sheet: below the banner of a running game, and not moved by it. */
  | "scoreSheetDynamic"
  | "scoreSheetStatic"
  | "gameStatusTemplate"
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
  | "lastLine"
  | "lastLineFirst"
  | "lastLineEven"
  | "lastLineOdd"
  | "lastLineOthers"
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
type Row = "scoreLine" | "inputsPointsLine" | "inputsPoints" | "firstScoreColumnLine";
type Column =
  "player" | "scoreColumnPlayer" | "lastLinePlayer" | "extraScrollTopPlayer" | "extraScrollBottomPlayer";

/** They are counted from 1. */
export type NumberedZone = `${Row | Column}${number}`;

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
