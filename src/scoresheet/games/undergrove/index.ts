/*
 * Assembles the undergrove sheet from its labels, cell overrides, images and style. The order of
 * items sets the row numbers, which the rule, the style and the drawings repeat as plain indexes;
 * moving an item means changing all of them.
 */
import { Blank, SubtotalCell } from "../../cells/Subtotal";
import { labels, ornament, type ScoreText, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { UndergroveSheet } from "./Sheet";
import { style } from "./style";

const spacer: ScoreText = { type: "text", content: "" };
const tree: ScoreText = { type: "text", key: "Rows.Tree" };

/**
 * Spacers land on rows 0, 5, 13 and 16, which rows maps to Blank. The subtotals are row 4, after
 * three goals, and row 12, after six trees.
 */
export const undergrove: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/undergrove.jpg"),
  logo: ornament(require("../../../../assets/games/_shared/logos/img/undergrove.png"), 0.55),
  total: word("undergrove.TOTAL"),
  items: [
    spacer,
    ...labels("undergrove", ["Goal1", "Goal2", "Goal3", "TotalGoals"]),
    spacer,
    ...Array.from({ length: 6 }, () => tree),
    word("undergrove.Total"),
    spacer,
    word("undergrove.BonusTiles"),
    { type: "text", key: "Rows.Supplies" },
    spacer,
  ],
  rows: {
    0: Blank,
    4: SubtotalCell,
    5: Blank,
    12: SubtotalCell,
    13: Blank,
    16: Blank,
  },
  Sheet: UndergroveSheet,
};
