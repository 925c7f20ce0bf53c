/*
 * Scores the game with two derived totals, the second over a span that starts at the first.
 */
import type { Rule } from "@/core/scoring";
import { span, total } from "../../rules/blocks";

export const dogLover: Rule = {
  derived: [
    [0, total(span(3, 10))],
    [11, total(span(0, 2))],
  ],
};
