import { roundToPixel } from "@/platform/screen";
import { scale } from "@/theme";
import type { Look } from "../style/specificStyle";

export type SheetLayout = ReturnType<typeof sheetLayout>;

type Screen = {
  widthScreen: number;
  heightLayoutCounter: number;
  paddingScreenContainer: number;
  heightGameStatus: number;
};

type Sheet = {
  look: Look;
  screen: Screen;
  /** Whether the game runs, and says so in its banner. */
  status: boolean;
  numberOfPlayers: number;
  /** Cells before the total on a blank sheet. */
  numberOfInputLines: number;
};

/** On a low window the bands above and below the sheet shrink for rows of this height, but not below `band`. */
const comfortable = { row: scale(44), band: scale(40) };
/** Lower than this a row can't be typed in: the sheet scrolls instead. */
const lowestRow = scale(20);

/** The sizes of a sheet that fills the counter screen. */
export function sheetLayout({ look, screen, status, numberOfPlayers, numberOfInputLines }: Sheet) {
  const { widthScreen, heightLayoutCounter, paddingScreenContainer, heightGameStatus } = screen;
  const parts = look.coeffsHeightLines ?? [1, 0, ...Array<number>(numberOfInputLines).fill(1), 1, 0];
  const sum = total(parts);
  const rowParts = parts.slice(2, -2);

  /** What the whole sheet must be high, so that its rows are. */
  const heightWithRowsOf = (heightRow: number) => (heightRow * sum) / (commonest(rowParts) || 1);
  // The header begins on a whole pixel, too: else the band below would cover the last line's edge.
  const free = heightLayoutCounter - roundToPixel(paddingScreenContainer / 2) - heightGameStatus;
  const [heightExtraTop, heightExtraBottom] = bands(
    look.heightExtraTop ?? 0,
    look.heightExtraBottom ?? 0,
    free - heightWithRowsOf(comfortable.row),
  );
  const shown = free - heightExtraTop - heightExtraBottom;
  // With the banner taken off whether or not it shows, so that letters keep their size when the game is paused.
  const heightMin = Math.max(shown, heightWithRowsOf(lowestRow));
  const height = status ? heightMin : Math.max(shown + heightGameStatus, heightMin);

  // Every edge lies on a whole pixel, or lines of one weight would look unlike.
  const edges = [0];
  for (const part of parts) edges.push(edges.at(-1)! + (height * part) / sum);
  const heightBetween = (first: number, last: number) =>
    roundToPixel(edges[last] ?? 0) - roundToPixel(edges[first] ?? 0);
  const heightLine = (index: number) => (index < parts.length ? heightBetween(index, index + 1) : 0);
  const heightPlayerLine = heightLine(0);
  const widthWanted = look.widthFirstColumn?.(numberOfPlayers, heightPlayerLine) || scale(45);
  const widthExtraRight = look.widthExtraRight ?? 0;
  const widthShared = widthScreen - 2 * (look.gapHorizontal ?? 0) - widthExtraRight;
  const widthColumn = roundToPixel((widthShared - widthWanted) / numberOfPlayers);

  return {
    /** After the players line and the empty top line. */
    heightRow: (row: number) => heightLine(row + 2),
    heightPlayerLine,
    heightEmptyLineTop: heightLine(1),
    heightScoresArray: heightBetween(2, parts.length - 2),
    heightLastLine: heightLine(parts.length - 2),
    heightEmptyLineBottom: heightLine(parts.length - 1),
    /** Of a row whose part is 1. */
    heightLineBase: height / sum,
    heightLineBaseMin: heightMin / sum,
    heightExtraTop,
    heightExtraBottom,
    bottomOffset: look.bottomOffset ?? 0,
    widthFirstColumn: widthShared - numberOfPlayers * widthColumn,
    widthColumn,
    widthExtraRight,
    numberOfInputLines,
    numberOfPlayers,
    status,
  };
}

const total = (parts: number[]) => parts.reduce((sum, part) => sum + part, 0);

/** The part of the height that most rows have. */
function commonest(parts: number[]) {
  const counts = new Map<number, number>();
  for (const part of parts) if (part > 0) counts.set(part, (counts.get(part) ?? 0) + 1);
  return [...counts].sort((a, b) => b[1] - a[1])[0]?.[0];
}

/** Both bands, less what the rows lack, shared by what each can give. */
function bands(top: number, bottom: number, available: number): [number, number] {
  const lack = top + bottom - available;
  if (lack <= 0) return [top, bottom];
  const spare = [top, bottom].map((band) => Math.max(0, band - comfortable.band)) as [number, number];
  const share = Math.min(1, lack / (spare[0] + spare[1] || 1));
  return [roundToPixel(top - spare[0] * share), roundToPixel(bottom - spare[1] * share)];
}
