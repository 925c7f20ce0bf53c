import { toNumber } from "@/core/ranking";
import type { Rule } from "@/core/scoring";
import { isEmpty, span, sum, total } from "../../rules/blocks";

/** The stones of each colour in the pyramid and in the tomb. */
export const pyramidStones = span(4, 8);
export const tombStones = span(11, 15);

/** What the pyramid's strongest colour brings once more, and three stones of every colour. */
export const strongestColorCell = 9;
export const everyColorCell = 10;

export const pyramids: Rule = {
  derived: [
    [
      strongestColorCell,
      (cells) =>
        isEmpty(cells, pyramidStones) ? "" : Math.max(...pyramidStones.map((cell) => toNumber(cells[cell]))),
    ],
    [everyColorCell, (cells) => (pyramidStones.every((cell) => toNumber(cells[cell]) >= 3) ? 10 : "")],
    [0, sum([...pyramidStones, strongestColorCell, everyColorCell])],
    [2, sum(tombStones)],
    [16, total(span(0, 3))],
  ],
};
