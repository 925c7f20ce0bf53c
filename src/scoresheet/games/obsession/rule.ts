/*
 * Cells 2, 5 and 8 are subtotals; 10 adds them to 9.
 */
import type { Rule } from "@/core/scoring";
import { total } from "../../rules/blocks";

export const obsession: Rule = {
  derived: [
    [2, total([0, 1])],
    [5, total([3, 4])],
    [8, total([6, 7])],
    [10, total([2, 5, 8, 9])],
  ],
};
