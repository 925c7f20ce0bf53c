import { colors } from "@/theme";
import { groundOf } from "../style/grounds";
import { largeFrom, readable, readableOnAll } from "../style/readable";
import { type Sheet, useSheet } from "./sheet";

/** Where letters stand; rows and columns count from 0. */
export type Place =
  | { zone: "logo" }
  | { zone: "name"; column: number }
  | { zone: "item"; row: number }
  | { zone: "points"; row: number; column: number }
  | { zone: "sigma" }
  | { zone: "total"; column: number };

type LettersOnSheet = Pick<Sheet, "look" | "mode" | "game" | "players">;

/** The colour that the sheet states for letters of this kind in another row. */
export type StatedColor = (row: number) => string;

export function useReadable() {
  const sheet = useSheet();
  return (color: string, place: Place, fontSize: number, colorOf?: StatedColor) =>
    readableIn(sheet, color, place, fontSize, colorOf);
}

/**
 * Gives way to a tone that can be read where the sheet's own colour can't. Letters of one kind that share a colour take
 * the same tone, unless none can be read on all of their grounds.
 */
export function readableIn(
  sheet: LettersOnSheet,
  color: string,
  place: Place,
  fontSize: number,
  colorOf?: StatedColor,
) {
  if (sheet.game.ownGrounds) return color;
  return (
    (colorOf && sharedTone(color, place, fontSize, colorOf, sheet)) ??
    readable(color, groundsAt(place, sheet), fontSize, colors[sheet.mode].text)
  );
}

/** Found once for a whole sheet, which may have a hundred cells. */
const sharedTones = new WeakMap<LettersOnSheet, Map<string, string | undefined>>();

function sharedTone(
  color: string,
  place: Place,
  fontSize: number,
  colorOf: StatedColor,
  sheet: LettersOnSheet,
) {
  const kind = place.zone === "points" ? kindOfCell(place.row, sheet) : "";
  const key = `${place.zone} ${kind} ${color} ${fontSize >= largeFrom}`;
  const known = sharedTones.get(sheet) ?? new Map<string, string | undefined>();
  sharedTones.set(sheet, known);
  if (!known.has(key)) {
    const grounds = placesLike(place, sheet)
      .filter((other) => !("row" in other) || colorOf(other.row) === color)
      .map((other) => groundsAt(other, sheet));
    known.set(key, readableOnAll(color, grounds, fontSize, colors[sheet.mode].text));
  }
  return known.get(key);
}

/** The first row whose cells show the same: points that are typed aren't of one kind with those worked out. */
const kindOfCell = (row: number, { game }: LettersOnSheet) => {
  const cellOf = (index: number) => game.rows?.[index] ?? game.everyRow;
  return (game.items ?? []).findIndex((_, index) => cellOf(index) === cellOf(row));
};

/** Where the sheet shows letters of the same kind. */
function placesLike(place: Place, sheet: LettersOnSheet): Place[] {
  const { game, players } = sheet;
  const columns = [...players.keys()];
  switch (place.zone) {
    case "total":
      return columns.map((column) => ({ zone: "total", column }));
    case "item":
      return rowsWhere(game.items, (item) => "type" in item && item.type === "text").map((row) => ({
        zone: "item",
        row,
      }));
    case "points": {
      const kind = kindOfCell(place.row, sheet);
      const rows = rowsWhere(game.items, (_, row) => kindOfCell(row, sheet) === kind);
      return rows.flatMap((row) => columns.map((column): Place => ({ zone: "points", row, column })));
    }
  }
  return [place];
}

const rowsWhere = <Item>(items: readonly Item[] = [], isMeant: (item: Item, row: number) => boolean) =>
  [...items.keys()].filter((row) => isMeant(items[row]!, row));

/** Behind every colour of a sheet: the pale picture in light mode, the players' pattern in dark mode. */
export const behindAll = { light: "#f3ead6", dark: "#262626" };

/** All colours that lie under a place, the lowest first. */
function groundsAt(place: Place, { look, mode, game, players }: LettersOnSheet) {
  const zones = look.backgroundColor ?? {};
  const sheet = [
    game.ground?.[mode] ?? behindAll[mode],
    zones.screen,
    zones.scoreSheetDynamic,
    zones.scoreSheetStatic,
  ];

  switch (place.zone) {
    case "logo":
      return [
        ...sheet,
        zones.header,
        zones.headerFirst,
        zones.playersLine,
        zones.playersLineFirst,
        game.logoGround?.[mode],
      ];
    case "name": {
      const { column } = place;
      return [
        ...sheet,
        zones.header,
        groundOf.headerColumn(zones, column),
        zones.playersLine,
        groundOf.nameColumn(zones, column),
        groundOf.name(zones, column),
        game.nameGround?.(players[column]!, mode),
      ];
    }
    case "sigma":
      return [...sheet, zones.scrollView, zones.lastLine, zones.lastLineFirst];
    case "total":
      return [...sheet, zones.scrollView, zones.lastLine, groundOf.total(zones, place.column)];
  }

  const { row } = place;
  const rowGrounds = [
    ...sheet,
    zones.scrollView,
    zones.scoreLinesContainer,
    groundOf.row(zones, row),
    groundOf.rowBand(zones, row),
  ];
  if (place.zone === "item") {
    return [
      ...rowGrounds,
      zones.firstScoreColumnGap,
      groundOf.firstCell(zones, row),
      groundOf.item(zones, row),
    ];
  }
  return [
    ...rowGrounds,
    zones[`inputsPointsLine${row + 1}`],
    zones.inputsPointsColumns,
    groundOf.column(zones, place.column),
    groundOf.cell(zones, row),
    zones[`inputsPoints${row + 1}`],
  ];
}
