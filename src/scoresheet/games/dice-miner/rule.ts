import type { Rule } from "@/core/scoring";
import { span, sum, total } from "../../rules/blocks";

/** Three rounds; the first two are added up before the third. */
export const diceMiner: Rule = {
  derived: [
    [3, sum(span(0, 2))],
    [7, sum(span(4, 6))],
    [8, sum([3, 7])],
    [12, sum(span(9, 11))],
    [13, total([8, 12])],
  ],
};
