/*
 * Joins the style, the background and the game's own Sheet into its entry as a GameSheet.
 */
import type { GameSheet } from "../gameSheet";
import { SpaceLabSheet } from "./Sheet";
import { style } from "./style";

export const spaceLab: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/space-lab.jpg"),
  ground: { light: "#283a5f" },
  Sheet: SpaceLabSheet,
};
