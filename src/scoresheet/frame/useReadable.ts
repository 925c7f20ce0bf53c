import { colors } from "@/theme";
import { groundOf } from "../style/grounds";
import { readable } from "../style/readable";
import { type Sheet, useSheet } from "./sheet";

/** Where letters stand; rows and columns count from 0. */
export type Place =
  | { zone: "logo" }
  | { zone: "name"; column: number }
  | { zone: "item"; row: number }
  | { zone: "points"; row: number; column: number }
  | { zone: "sigma" }
  | { zone: "total"; column: number };

/** Gives way to a tone that can be read where the sheet's own colour can't. */
export function useReadable() {
  const sheet = useSheet();
  return (color: string, place: Place, fontSize: number) =>
    sheet.game.ownGrounds
      ? color
      : readable(color, groundsAt(place, sheet), fontSize, colors[sheet.mode].text);
}

/** Behind every colour of a sheet: the pale picture in light mode, the players' pattern in dark mode. */
export const behindAll = { light: "#f3ead6", dark: "#262626" };

/** All colours that lie under a place, the lowest first. */
function groundsAt(place: Place, { look, mode, game, players }: Sheet) {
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
