import type { Rule } from "@/core/scoring";
import { span, sum, total } from "../../rules/blocks";

export const overboss: Rule = {
  /** The terrains in play. */
  sharedCells: span(13, 17),
  derived: [
    [6, sum(span(0, 5))],
    [11, sum(span(7, 10))],
    [18, total([6, 11, 12])],
  ],
};
