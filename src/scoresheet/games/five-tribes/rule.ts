import { toNumber } from "@/core/ranking";
import type { Cells, Rule } from "@/core/scoring";
import { each, span, total, type Worth, worth } from "../../rules/blocks";

const viziers = (cells: Cells) => toNumber(cells[8]);

/** By the number of different goods in it. */
const pointsOfSet = [0, 1, 3, 7, 13, 21, 30, 40, 50, 60];
const goods: Worth = (count) => pointsOfSet[count] ?? 0;

export const fiveTribes: Rule = {
  comparesPlayers: true,
  derived: [
    // Ten more for every opponent with fewer viziers.
    [1, (own, others) => viziers(own) + 10 * others.filter((other) => viziers(other) < viziers(own)).length],
    [2, worth(9, each(2))], // Elders
    [3, total([10, 11, 12])], // Djinns
    [4, worth(13, each(3))], // Palm trees
    [5, worth(14, each(5))], // Palaces
    [7, (cells) => goods(toNumber(cells[15])) + goods(toNumber(cells[16])) + toNumber(cells[17])],
    [18, total(span(0, 7))],
  ],
};
