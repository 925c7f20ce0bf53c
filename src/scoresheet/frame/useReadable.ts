import { colors } from "@/theme";
import { readable } from "../style/readable";
import { ground, parity, type ZoneColors } from "../style/zones";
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
  const zones: ZoneColors<string> = look.backgroundColor ?? {};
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
        ground(zones, parity(column, "headerEven", "headerOdd"), "headerOthers"),
        zones.playersLine,
        zones[parity(column, "playersLineEven", "playersLineOdd")],
        ground(zones, `player${column + 1}`, "playersLineOthers"),
        game.nameGround?.(players[column]!, mode),
      ];
    }
    case "sigma":
      return [...sheet, zones.lastLineTemplate, zones.scrollView, zones.lastLine, zones.lastLineFirst];
    case "total": {
      const { column } = place;
      const own = ground(
        zones,
        `lastLinePlayer${column + 1}`,
        parity(column, "lastLineEven", "lastLineOdd"),
        "lastLineOthers",
      );
      return [...sheet, zones.lastLineTemplate, zones.scrollView, zones.lastLine, own];
    }
  }

  const { row } = place;
  const number = row + 1;
  const rowGrounds = [
    ...sheet,
    zones.scoreLinesTemplate,
    zones.scrollView,
    zones.scoreLinesContainer,
    ground(zones, `scoreLine${number}`, "scoreLines", parity(row, "evenScoreLines", "oddScoreLines")),
    ground(
      zones,
      `scoreLineGap${number}`,
      "scoreLinesGap",
      parity(row, "evenScoreLinesGap", "oddScoreLinesGap"),
    ),
  ];
  if (place.zone === "item") {
    const isBare = zones.noBackgroundFirstScoreColumn?.includes(row);
    return [
      ...rowGrounds,
      zones.firstScoreColumnGap,
      isBare ? undefined : zones.firstScoreColumn,
      ground(zones, `firstScoreColumnLine${number}`, "items"),
    ];
  }
  const { column } = place;
  const isBare = zones.noBackgroundInputsPoints?.includes(row);
  return [
    ...rowGrounds,
    zones[`inputsPointsLine${number}`],
    zones.inputsPointsColumns,
    ground(zones, `scoreColumnPlayer${column + 1}`, parity(column, "evenScoreColumns", "oddScoreColumns")),
    isBare ? undefined : ground(zones, "inputsPoints", parity(row, "inputsPointsEven", "inputsPointsOdd")),
    zones[`inputsPoints${number}`],
  ];
}
