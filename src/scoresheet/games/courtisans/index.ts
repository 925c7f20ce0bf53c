import type { GameSheet } from "../gameSheet";
import { courtisansItems } from "./items";
import { style } from "./style";

export const courtisans: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/courtisans.jpg"),
  items: courtisansItems,
};
