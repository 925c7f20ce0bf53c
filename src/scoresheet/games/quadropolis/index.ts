/*
 * Hands the score sheet ten text-labelled rows, whose order the icons and the style's row colours
 * follow by position.
 */
import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { QuadropolisSheet } from "./Sheet";
import { style } from "./style";

export const quadropolis: GameSheet = {
  style,
  items: labels("quadropolis", [
    "TowerBlocks",
    "Parks",
    "Shops",
    "Factories",
    "PublicServices",
    "Harbors",
    "ExpertOfficeTowers",
    "ExpertMonuments",
    "Inhabitants",
    "EnergyUnits",
  ]),
  Sheet: QuadropolisSheet,
};
