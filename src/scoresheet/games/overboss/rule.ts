import type { Rule } from "@/core/scoring";
import { span, sum, total } from "../../rules/blocks";

/** The terrains in play, row by row. */
export const terrainCells = span(13, 17);

export const overboss: Rule = {
  sharedCells: terrainCells,
  derived: [
    [6, sum(span(0, 5))],
    [11, sum(span(7, 10))],
    [18, total([6, 11, 12])],
  ],
};
