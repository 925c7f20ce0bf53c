import type { GameSheet } from "../gameSheet";
import { SymbioseSheet } from "./Sheet";
import { symbioseStyle } from "./style";

export const symbiose: GameSheet = {
  style: symbioseStyle,
  background: require("../../../../assets/games/_shared/background/symbiose.jpg"),
  ownGrounds: true,
  Sheet: SymbioseSheet,
};
