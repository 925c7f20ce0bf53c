/*
 * Gathers the look, pictures and rows of a game whose labels are drawn by its own sheet. Both
 * items and blankGaps come from one list, so their indexes agree.
 */
import { ornament, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { blankGaps, items } from "./rows";
import { BeyondTheSunSheet } from "./Sheet";
import { style } from "./style";

export const beyondTheSun: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/beyond-the-sun.jpg"),
  logo: ornament(require("../../../../assets/games/_shared/logos/img/beyond-the-sun.png"), 1.25),
  total: word("beyondTheSun.TotalScore"),
  items,
  rows: blankGaps,
  Sheet: BeyondTheSunSheet,
};
