import { toNumber } from "@/core/ranking";
import type { Rule } from "@/core/scoring";
import { isEmpty, lowest, span, total } from "../../rules/blocks";

const areas = span(0, 4);
/** How many a player has; what they are worth stands in the row's own cell. */
export const foxesCell = 6;

/** Each fox is worth as much as the weakest area. */
export const clever: Rule = {
  derived: [
    [5, (cells) => (isEmpty(cells, areas) ? "" : toNumber(cells[foxesCell]) * lowest(cells, areas))],
    [7, total(span(0, 5))],
  ],
};
