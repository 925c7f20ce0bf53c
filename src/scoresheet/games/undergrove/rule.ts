import type { Rule } from "@/core/scoring";
import { span, sum, total } from "../../rules/blocks";

/** Goals and trees; the lines between the groups have cells that stay empty. */
export const undergrove: Rule = {
  derived: [
    [4, sum(span(1, 3))],
    [12, sum(span(6, 11))],
    [17, total([4, 12, 14, 15])],
  ],
};
