import { toNumber } from "@/core/ranking";
import type { Rule } from "@/core/scoring";
import { span, sum, total } from "../../rules/blocks";

/** Ticked once a player has built the palace. */
export const palaceCell = 5;

export const sanJuan: Rule = {
  derived: [
    [3, sum(span(0, 2))],
    // The palace adds a quarter.
    [4, (cells) => (cells[palaceCell] === 0 ? Math.floor(toNumber(cells[3]) / 4) : "")],
    [6, total([3, 4])],
  ],
};
