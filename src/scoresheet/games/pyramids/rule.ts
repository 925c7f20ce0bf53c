import { toNumber } from "@/core/ranking";
import type { Rule } from "@/core/scoring";
import { isEmpty, span, sum, total } from "../../rules/blocks";

const colours = span(4, 8);

export const pyramids: Rule = {
  derived: [
    // The strongest colour counts twice.
    [
      9,
      (cells) => (isEmpty(cells, colours) ? "" : Math.max(...colours.map((cell) => toNumber(cells[cell])))),
    ],
    [10, (cells) => (colours.every((cell) => toNumber(cells[cell]) >= 3) ? 10 : "")],
    [0, sum(span(4, 10))],
    [2, sum(span(11, 15))],
    [16, total(span(0, 3))],
  ],
};
