import type { Rule } from "@/core/scoring";
import { product, span, total } from "../../rules/blocks";

/** The cells of a colour's two factors. */
export const starsOf = (row: number) => 2 * row + 6;
export const districtsOf = (row: number) => 2 * row + 7;

/** Stars times districts for each of five colours, and the stones left. */
export const akropolis: Rule = {
  derived: [
    ...span(0, 4).map((row) => [row, product(starsOf(row), districtsOf(row))] as const),
    [16, total(span(0, 5))],
  ],
};
