/*
 * Describes one game's sheet as data, with translated texts instead of pictures for its six rows
 * and its total. `nameGround` is the very function that paints the name cells in the sheet, so
 * both places agree on a player's colour.
 */
import { labels, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { nameGround, ShelfieStackerSheet } from "./Sheet";
import { style } from "./style";

export const shelfieStacker: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/shelfie-stacker.jpg"),
  nameGround,
  total: word("shelfieStacker.TOTAL"),
  items: labels("shelfieStacker", [
    "PlusSixPerColumnFiveDiceTall",
    "PlusThreePerColumnFourDiceTall",
    "PlusOnePerColumnThreeDiceTall",
    "TotalSharpOfPipsOnTheDiceTop",
    "RewardCardsBonusPoints",
    "TheShelfOfShameMinusTwoPerDice",
  ]),
  Sheet: ShelfieStackerSheet,
};
