/*
 * Describes a game with four rows labelled 1 to 4. LuzSheet writes out the same four rounds by
 * itself, so the two lists must change together.
 */
import { ornament, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { LuzSheet } from "./Sheet";
import { style } from "./style";

export const luz: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/luz.jpg"),
  grid: require("../../../../assets/games/_shared/backgroundScoreSheet/luz.jpg"),
  logo: ornament(require("../../../../assets/games/_shared/logos/img/luz.png"), 0.7),
  total: word("luz.T"),
  items: ["1", "2", "3", "4"].map((content) => ({ type: "text", content })),
  Sheet: LuzSheet,
};
