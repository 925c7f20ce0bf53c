/*
 * Puts together what the scoresheet shows for three Dorfromantik games: a style, a sheet component
 * and, where given, a background, logo, total and row labels. Only the duel lists its rows here.
 */
import { SubtotalCell } from "../../cells/Subtotal";
import { labels, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { DorfromantikTheDuelSheet, pieces } from "./Duel";
import { dorfromantikTheDuelStyle } from "./duelStyle";
import { DorfromantikSakuraSheet, DorfromantikSheet } from "./Sheet";
import { dorfromantikSakuraStyle, dorfromantikStyle } from "./style";

export const dorfromantik: GameSheet = {
  style: dorfromantikStyle,
  background: require("../../../../assets/games/_shared/background/dorfromantik.jpg"),
  Sheet: DorfromantikSheet,
};

export const dorfromantikSakura: GameSheet = {
  style: dorfromantikSakuraStyle,
  Sheet: DorfromantikSakuraSheet,
};

/**
 * The keys of rows have to agree with the derived cells of the duel's rule: with Tasks at 0 and
 * the pieces filling 1 to 7, the subtotals stand at 8 and 10 and the module at 9.
 */
export const dorfromantikTheDuel: GameSheet = {
  style: dorfromantikTheDuelStyle,
  logo: word("dorfromantikTheDuel.Name"),
  total: word("dorfromantikTheDuel.Result"),
  items: [
    ...labels("dorfromantikTheDuel", ["Tasks"]),
    ...pieces.map(({ word }) => word),
    ...labels("dorfromantikTheDuel", ["Subtotal", "Module", "Subtotal"]),
  ],
  rows: { 8: SubtotalCell, 10: SubtotalCell },
  Sheet: DorfromantikTheDuelSheet,
};
