/*
 * Derives both block totals, the bonus of 35 from 63 points up, and the grand total, each after
 * the fields it reads.
 */
import { toNumber } from "@/core/ranking";
import type { Rule } from "@/core/scoring";
import { span, total } from "../../rules/blocks";

export const yatzy: Rule = {
  derived: [
    [6, total(span(0, 5))],
    [7, (cells) => (toNumber(cells[6]) >= 63 ? 35 : 0)],
    [15, total(span(8, 14))],
    [16, total([6, 7, 15])],
  ],
};
