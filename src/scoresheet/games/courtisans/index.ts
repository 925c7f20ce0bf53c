/*
 * Joins logo, total sign and items; the eight items must keep the order that the style's lists by
 * row assume.
 */
import { drawing } from "../../items";
import type { GameSheet } from "../gameSheet";
import { courtisansItems } from "./items";
import { logoPath } from "./paths";
import { style } from "./style";

export const courtisans: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/courtisans.jpg"),
  logo: drawing(logoPath, 100, 64, 0.7),
  total: { type: "text", content: "Σ" },
  items: courtisansItems,
};
