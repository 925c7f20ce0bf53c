import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { pergolaStyle } from "./style";

export const pergola: GameSheet = {
  style: pergolaStyle,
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
