/*
 * Describes the sheet row by row in one table, from which both the labels and the special cells
 * are taken. A row's place in the table is its field number, the same that rule.ts reads, so a row
 * added or moved here shifts the fields there as well.
 */
import type { TextIn } from "@/translations";
import { SubtotalCell } from "../../cells/Subtotal";
import { labels, word } from "../../items";
import type { Cell, GameSheet } from "../gameSheet";
import { crossingCell } from "./CrossingCell";
import { YatzySheet } from "./Sheet";
import { style } from "./style";

/**
 * One to five dice of a face: dice(3) offers 3, 6, 9, 12 and 15. The crossing out comes from
 * crossingCell.
 */
const dice = (pips: number) => crossingCell(...[1, 2, 3, 4, 5].map((count) => count * pips));

/** Every row with its cell, unless its points are typed. */
const rows: [TextIn<"Games.yatzy">, Cell?][] = [
  ["Ones", dice(1)],
  ["Twos", dice(2)],
  ["Threes", dice(3)],
  ["Fours", dice(4)],
  ["Fives", dice(5)],
  ["Sixes", dice(6)],
  ["TOTAL", SubtotalCell],
  ["BONUS", SubtotalCell],
  ["ThreeOfAKind"],
  ["FourOfAKind"],
  ["FullHouse", crossingCell(25)],
  ["SmallStraight", crossingCell(30)],
  ["LargeStraight", crossingCell(40)],
  ["YATZY", crossingCell(50)],
  ["Chance"],
  ["TOTAL", SubtotalCell],
];

/**
 * Cells are keyed by position, since "TOTAL" occurs twice. Rows without a cell are left out of the
 * object: 8, 9 and 14, whose points are typed.
 */
export const yatzy: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/yatzy.jpg"),
  total: word("yatzy.GRANDTOTAL"),
  items: labels(
    "yatzy",
    rows.map(([label]) => label),
  ),
  rows: Object.fromEntries(rows.flatMap(([, cell], row) => (cell ? [[row, cell]] : []))),
  Sheet: YatzySheet,
};
