import type { Rule } from "@/core/scoring";
import { lowest, sum } from "../../rules/blocks";

/** The weaker of beer and bread is the score. */
export const beerAndBread: Rule = {
  derived: [
    [2, sum([0, 1])],
    [5, sum([3, 4])],
    [6, (cells) => lowest(cells, [2, 5])],
  ],
};
