import { SubtotalCell } from "../../cells/Subtotal";
import { labels } from "../../items";
import { generic } from "../backgrounds";
import type { GameSheet } from "../gameSheet";
import { AFeastForOdinSheet } from "./Sheet";
import { style } from "./style";

export const aFeastForOdin: GameSheet = {
  style,
  items: labels("aFeastForOdin", [
    "Ships",
    "Emigrations",
    "ExplorationBoards",
    "ShedsAndHouses",
    "SheepAndCattle",
    "Occupations",
    "Silver",
    "FinalIncome",
    "EnglishCrown",
    "PositiveSubTotal",
    "HomeBoard",
    "ExplorationBoards",
    "ShedsAndHouses",
    "ThingPenalty",
    "NegativeSubTotal",
  ]),
  rows: { 9: SubtotalCell, 14: SubtotalCell },
  background: generic,
  Sheet: AFeastForOdinSheet,
};
