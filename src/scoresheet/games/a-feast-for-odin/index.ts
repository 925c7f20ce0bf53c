/*
 * Puts together the sheet's style, logo, labels, subtotal cells and own drawing.
 */
import { SubtotalCell } from "../../cells/Subtotal";
import { drawing, labels, word } from "../../items";
import { generic } from "../backgrounds";
import { logoPath } from "../fields-of-arle/paths";
import type { GameSheet } from "../gameSheet";
import { AFeastForOdinSheet } from "./Sheet";
import { style } from "./style";

/**
 * The order of items is fixed by number elsewhere: rows sets subtotals at 9 and 14, and the titles
 * in Sheet start or end at 0, 9, 10 and 14. Inserting an item means shifting those too.
 */
export const aFeastForOdin: GameSheet = {
  style,
  logo: drawing(logoPath, 100, 88, 0.8),
  total: word("aFeastForOdin.Total"),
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
