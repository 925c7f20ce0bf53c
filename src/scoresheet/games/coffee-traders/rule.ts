/*
 * Derives both subtotals from their rows, then the grand total from those.
 */
import type { Rule } from "@/core/scoring";
import { span, total } from "../../rules/blocks";

export const coffeeTraders: Rule = {
  derived: [
    [7, total(span(0, 5))],
    [17, total(span(9, 15))],
    [19, total([7, 17])],
  ],
};
