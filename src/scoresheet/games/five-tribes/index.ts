/*
 * Describes the sheet to the app: the order of the words is that of the rows, and `DiscsCell`
 * draws the cells of them all.
 */
import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { DiscsCell } from "./DiscsCell";
import { FiveTribesSheet } from "./Sheet";
import { style } from "./style";

export const fiveTribes: GameSheet = {
  style,
  items: labels("fiveTribes", [
    "GoldCoins",
    "Viziers",
    "Elders",
    "Djinns",
    "PalmTrees",
    "Palaces",
    "Camels",
    "Merchandise",
  ]),
  everyRow: DiscsCell,
  showsZeros: true,
  ownGrounds: true,
  Sheet: FiveTribesSheet,
};
