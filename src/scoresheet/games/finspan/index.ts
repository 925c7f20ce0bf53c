/*
 * Describes the game by its style, background, nine labels in row order and a word for the total;
 * it sets no special cells and no sheet of its own.
 */
import { labels, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const finspan: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/finspan.jpg"),
  total: word("finspan.Total"),
  items: labels("finspan", [
    "Week1Achievement",
    "Week2Achievement",
    "Week3Achievement",
    "GameEndPointsYellow",
    "PointsPrintedOnVisibleFish",
    "Eggs1PointEach",
    "Young1PointEach",
    "Schools6PointsEach",
    "ConsumedFish1PointEach",
  ]),
};
