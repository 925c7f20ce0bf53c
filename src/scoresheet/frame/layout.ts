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

/** On a low window the bands above and below the sheet give way, by up to a half, until its rows are so high. */
const comfortableRow = scale(44);
/** What an ordinary phone has for rows and bands: there the rows of a long sheet are lower by design. */
const heightOrdinary = scale(640);
/** For rows of this height the bands give way further, but not below `lowestBand`. */
const usableRow = scale(30);
const lowestBand = scale(40);
/** Lower than this a row can't be typed in: the sheet scrolls instead. */
const lowestRow = 20;
/** A sheet of more lines is long on every screen. */
const mostLinesAtOnce = 20;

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
  const designed = [look.heightExtraTop ?? 0, look.heightExtraBottom ?? 0];
  const heightComfortable = Math.min(heightWithRowsOf(comfortableRow), heightOrdinary - total(designed));
  const halved = shrunk(designed, free - heightComfortable, (band) => Math.max(lowestBand, band / 2));
  const lowest = shrunk(designed, free - heightWithRowsOf(usableRow), () => lowestBand);
  const [heightExtraTop = 0, heightExtraBottom = 0] = halved.map((band, index) =>
    Math.min(band, lowest[index]!),
  );
  const shown = free - heightExtraTop - heightExtraBottom;
  const heightWithLowest = (row: number) => heightWithRowsOf(Math.max(row, look.lowestRow ?? 0));
  const heightScrolled = heightWithLowest(scale(lowestRow));
  const isLong = heightWithRowsOf(1) > mostLinesAtOnce;
  // With the banner taken off whether or not it shows, so that letters keep their size when the game is paused.
  const heightMin = heightInSight(
    shown,
    isLong ? heightScrolled : heightWithLowest(lowestRow),
    heightScrolled,
  );
  const height = status ? heightMin : Math.max(shown + heightGameStatus, heightMin);

  // Every edge lies on a whole pixel, or lines of one weight would look unlike.
  const edges = [0];
  for (const part of parts) edges.push(edges.at(-1)! + (height * part) / sum);
  const heightBetween = (first: number, last: number) =>
    roundToPixel(edges[last] ?? 0) - roundToPixel(edges[first] ?? 0);
  const heightLine = (index: number) => (index < parts.length ? heightBetween(index, index + 1) : 0);
  const heightPlayerLine = heightLine(0);
  const widthWanted = look.widthFirstColumn?.(numberOfPlayers, heightPlayerLine) || scale(45);
  const widthShared = widthScreen - 2 * (look.gapHorizontal ?? 0) - (look.widthExtraRight ?? 0);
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
    numberOfInputLines,
    numberOfPlayers,
    status,
  };
}

/**
 * Where a large screen has no room for rows as large as its letters, a small phone's do, so that the totals stay in
 * sight. Only what lacks room for these, too, is scrolled.
 */
export const heightInSight = (shown: number, onSmallPhone: number, scrolled: number) =>
  shown >= onSmallPhone ? shown : Math.max(shown, scrolled);

const total = (parts: number[]) => parts.reduce((sum, part) => sum + part, 0);

/** The part of the height that most rows have. */
function commonest(parts: number[]) {
  const counts = new Map<number, number>();
  for (const part of parts) if (part > 0) counts.set(part, (counts.get(part) ?? 0) + 1);
  return [...counts].sort((a, b) => b[1] - a[1])[0]?.[0];
}

/** The bands, less what the rows lack, shared by what each can give. */
function shrunk(bands: number[], available: number, leastOf: (band: number) => number) {
  const lack = total(bands) - available;
  if (lack <= 0) return bands;
  const spare = bands.map((band) => Math.max(0, band - leastOf(band)));
  const share = Math.min(1, lack / (total(spare) || 1));
  return bands.map((band, index) => roundToPixel(band - spare[index]! * share));
}
