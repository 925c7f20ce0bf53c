import type { GameSheet } from "../gameSheet";
import { RebelPrincessSheet } from "./Sheet";
import { style } from "./style";

export const rebelPrincess: GameSheet = {
  style,
  // The rounds.
  items: ["1", "2", "3", "4", "5"].map((content) => ({ type: "text", content })),
  Sheet: RebelPrincessSheet,
};
