/*
 * Puts together a game sheet with five numbered text rows, a drawn total and a Sheet component of
 * its own.
 */
import { drawing } from "../../items";
import type { GameSheet } from "../gameSheet";
import { totalPath } from "./paths";
import { RebelPrincessSheet } from "./Sheet";
import { style } from "./style";

export const rebelPrincess: GameSheet = {
  style,
  // The rounds.
  total: drawing(totalPath, 85, 100, 0.65),
  items: ["1", "2", "3", "4", "5"].map((content) => ({ type: "text", content })),
  Sheet: RebelPrincessSheet,
};
