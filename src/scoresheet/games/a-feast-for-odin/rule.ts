import type { Rule } from "@/core/scoring";
import { span, total } from "../../rules/blocks";

/** What brings points, then what costs some. */
export const aFeastForOdin: Rule = {
  derived: [
    [9, total(span(0, 8))],
    [14, total(span(10, 13))],
    [15, total([9, 14])],
  ],
};
