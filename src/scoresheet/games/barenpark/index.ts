/*
 * Joins the look with six worded rows, whose order matches the six hues in the style.
 */
import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const barenpark: GameSheet = {
  style,
  items: labels("barenpark", ["BearStatues", "GobiBears", "Koalas", "PolarBears", "Pandas", "Achievements"]),
};
