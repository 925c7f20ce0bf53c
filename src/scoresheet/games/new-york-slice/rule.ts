/*
 * Cell 9 sums cells 0 to 8; 12 totals 9 to 11.
 */
import type { Rule } from "@/core/scoring";
import { span, sum, total } from "../../rules/blocks";

export const newYorkSlice: Rule = {
  derived: [
    [9, sum(span(0, 8))],
    [12, total([9, 10, 11])],
  ],
};
