/*
 * Builds thirteen rows from three equal rounds, with the sum of the first two before the third.
 * Rows 3, 7, 8 and 12 are derived by the game's rule and shown as subtotals.
 */
import { SubtotalCell } from "../../cells/Subtotal";
import { labels, picture, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { DiceMinerSheet } from "./Sheet";
import { style } from "./style";

/**
 * Four rows a round, so the rounds start at 0, 4 and, after row 8, at 9.
 */
const round = () => [
  picture(require("../../../../assets/games/dice-miner/dice.png"), 0.9, "Dice"),
  picture(require("../../../../assets/games/dice-miner/stone.png"), 0.9, "Stones"),
  picture(require("../../../../assets/games/dice-miner/dragon.png"), 0.9, "Dragons"),
  ...labels("diceMiner", ["TOTAL"]),
];

export const diceMiner: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/dice-miner.jpg"),
  logo: word("diceMiner.PLAYER"),
  total: word("diceMiner.GAME"),
  items: [...round(), ...round(), { type: "text", content: "1 + 2" }, ...round()],
  rows: { 3: SubtotalCell, 7: SubtotalCell, 8: SubtotalCell, 12: SubtotalCell },
  Sheet: DiceMinerSheet,
};
