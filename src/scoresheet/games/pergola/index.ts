/*
 * Hands the score sheet its look and eleven text-labelled rows, in the same order as the style's
 * colour table.
 */
import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const pergola: GameSheet = {
  style,
  items: labels("pergola", [
    "hollyhocks",
    "butterflies",
    "magnolias",
    "ladybugs",
    "buttercups",
    "bees",
    "lavenderLeaves",
    "dragonflies",
    "honeyPots",
    "waterdrops",
    "leavesOfDifferentColors",
  ]),
};
