/*
 * Describes three wingspan sheets that share six rows, their total and one sheet builder. Two of
 * them append a seventh row. The groups given to wingspanSheet must cover the rows in order and
 * match groupStarts in the style.
 */
import { labels, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { wingspanSheet } from "./Sheet";
import { wingspanAsiaStyle, wingspanOceaniaStyle, wingspanStyle } from "./style";

/**
 * The order counts: the style gives row 2, the round goals, three lines of text.
 */
const rows = ["Birds", "BonusCards", "EndOfRoundGoals", "Eggs", "FoodOnCards", "TuckedCards"] as const;

export const wingspan: GameSheet = {
  style: wingspanStyle,
  background: require("../../../../assets/games/_shared/background/wingspan.jpg"),
  total: word("wingspan.TOTAL"),
  items: labels("wingspan", rows),
  Sheet: wingspanSheet([
    { rows: 3, name: "AmountOnCards" },
    { rows: 3, name: "OnePointEach" },
  ]),
};

/**
 * The added row is index 6 and joins the second group: 3 + 4 = 7 rows, with the one border at row
 * 3.
 */
export const wingspanAsia: GameSheet = {
  style: wingspanAsiaStyle,
  background: require("../../../../assets/games/_shared/background/wingspan-asia.jpg"),
  total: word("wingspan.TOTAL"),
  items: labels("wingspan", [...rows, "DuetTokensInLargestContiguousGroup"]),
  Sheet: wingspanSheet([
    { rows: 3, name: "AmountOnCards" },
    { rows: 4, name: "OnePointEach" },
  ]),
};

/**
 * Here the seventh row forms a group of its own, so groups begin at rows 3 and 6, as in the
 * style's groupStarts.
 */
export const wingspanOceania: GameSheet = {
  style: wingspanOceaniaStyle,
  background: require("../../../../assets/games/_shared/background/wingspan-oceania.jpg"),
  total: word("wingspan.TOTAL"),
  items: labels("wingspan", [...rows, "Nectar"]),
  Sheet: wingspanSheet([
    { rows: 3, name: "AmountOnCards" },
    { rows: 3, name: "OnePointEach" },
    { rows: 1, name: "FiveDividedByTwo" },
  ]),
};
