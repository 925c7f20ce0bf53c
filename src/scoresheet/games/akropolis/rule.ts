import type { Rule } from "@/core/scoring";
import { product, span, total } from "../../rules/blocks";

/** Stars times districts for each of five colours, and the stones left. */
export const akropolis: Rule = {
  derived: [
    ...span(0, 4).map((row) => [row, product(2 * row + 6, 2 * row + 7)] as const),
    [16, total(span(0, 5))],
  ],
};
