import type { GameSheet } from "../gameSheet";
import { courtisansItems } from "./items";
import { courtisansStyle } from "./style";

export const courtisans: GameSheet = {
  style: courtisansStyle,
  background: require("../../../../assets/games/_shared/background/courtisans.jpg"),
  items: courtisansItems,
};
