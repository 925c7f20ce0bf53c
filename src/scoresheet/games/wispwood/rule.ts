import type { Rule } from "@/core/scoring";
import { span, sum, total } from "../../rules/blocks";

/** Six rows of three fields, added up by column. */
export const wispwood: Rule = {
  derived: [
    [18, sum(span(0, 15, 3))],
    [19, sum(span(1, 16, 3))],
    [20, sum(span(2, 17, 3))],
    [21, total([18, 19, 20])],
  ],
};
