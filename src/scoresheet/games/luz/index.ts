import type { GameSheet } from "../gameSheet";
import { LuzSheet } from "./Sheet";
import { style } from "./style";

export const luz: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/luz.jpg"),
  grid: require("../../../../assets/games/_shared/backgroundScoreSheet/luz.jpg"),
  items: ["1", "2", "3", "4"].map((content) => ({ type: "text", content })),
  Sheet: LuzSheet,
};
