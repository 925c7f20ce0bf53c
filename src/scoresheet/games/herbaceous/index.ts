/*
 * Describes a sheet of seven labelled rows, whose order must follow the colour rows in the style.
 */
import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const herbaceous: GameSheet = {
  style,
  items: labels("herbaceous", [
    "LargePot",
    "WoodenPlanter",
    "SmallPots",
    "GlassJar",
    "SpecialHerbs",
    "HerbBiscuit",
    "PrivateGarden",
  ]),
};
