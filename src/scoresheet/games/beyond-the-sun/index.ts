import type { GameSheet } from "../gameSheet";
import { blankGaps, items } from "./rows";
import { BeyondTheSunSheet } from "./Sheet";
import { style } from "./style";

export const beyondTheSun: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/beyond-the-sun.jpg"),
  items,
  rows: blankGaps,
  Sheet: BeyondTheSunSheet,
};
