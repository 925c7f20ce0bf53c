import type { Rule } from "@/core/scoring";
import { span, total } from "../../rules/blocks";

/** The last row of every card. */
export const cardSubtotals = span(2, 23, 3);

/** Eight cards, each with its strength and its bonus or penalty, and what else counts. */
export const fantasyRealms: Rule = {
  derived: [
    ...cardSubtotals.map((cell) => [cell, total([cell - 2, cell - 1])] as const),
    [25, total([...cardSubtotals, 24])],
  ],
};
