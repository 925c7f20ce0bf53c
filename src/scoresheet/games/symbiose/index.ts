/*
 * Joins the style, the background and the game's own Sheet into its entry.
 */
import type { GameSheet } from "../gameSheet";
import { SymbioseSheet } from "./Sheet";
import { style } from "./style";

export const symbiose: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/symbiose.jpg"),
  ownGrounds: true,
  Sheet: SymbioseSheet,
};
