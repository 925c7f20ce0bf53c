import type { Rule } from "@/core/scoring";
import { span, sum } from "../../rules/blocks";

/**
 * The total in 17 adds the row sums 3, 11 and 15 and the single box 16, so no box counts twice.
 */
export const spaceLab: Rule = {
  derived: [
    [3, sum(span(0, 2))],
    [11, sum(span(4, 10))],
    [15, sum(span(12, 14))],
    [17, sum([3, 11, 15, 16])],
  ],
};
