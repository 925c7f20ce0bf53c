import type { Rule } from "@/core/scoring";
import { span, total } from "../../rules/blocks";

/** Three rows of six fields, and the cave. */
export const forestShuffle: Rule = {
  derived: [
    [0, total(span(4, 9))],
    [1, total(span(10, 15))],
    [2, total(span(16, 21))],
    [22, total(span(0, 3))],
  ],
};
