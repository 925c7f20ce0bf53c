/*
 * Computes a player's score from one flat list of cells: 0 to 9 hold the running totals, 10 to 59
 * the rounds with five cells each, 60 to 69 the cards dealt, and 70 the final score. Each formula
 * reads cells that are typed or that stand earlier in `derived`, so the order there matters.
 */
import { toNumber } from "@/core/ranking";
import type { Formula, Rule } from "@/core/scoring";
import { span, sum } from "../../rules/blocks";

/** A round has five cells of its own: bid, tricks, points, bonus and their total. */
export const bidOf = (round: number) => 10 + 5 * round;
/** Everyone's. */
export const cardsOf = (round: number) => 60 + round;

const points =
  (round: number): Formula =>
  (cells) => {
    const [bid = "", tricks = "", cards = ""] = [bidOf(round), bidOf(round) + 1, cardsOf(round)].map(
      (cell) => cells[cell],
    );
    // A typed 0 is a number and passes; only a blank stops the scoring.
    if (bid === "" || tricks === "") return "";
    // A bid of 0 in round 4, the fifth, with blank cards gives 50 if no trick is taken and -50
    // otherwise.
    if (bid === 0) return (tricks === 0 ? 10 : -10) * (cards === "" ? round + 1 : cards);
    // Bid 3 and tricks 3 give 60; bid 3 and tricks 5 give -20.
    return bid === tricks ? 20 * bid : -10 * Math.abs(bid - tricks);
  };

/** Ends with the first round left out. */
const runningTotal =
  (round: number): Formula =>
  (cells) => {
    // A blank round leaves all later running totals blank too; cell 70 then takes the last one
    // that is filled.
    const ownTotal = cells[bidOf(round) + 4] ?? "";
    const before = round === 0 ? 0 : (cells[round - 1] ?? "");
    return ownTotal === "" || before === "" ? "" : before + ownTotal;
  };

const rounds = span(0, 9);

export const skullKing: Rule = {
  /** The cards dealt in each round. */
  sharedCells: rounds.map(cardsOf),
  derived: [
    ...rounds.flatMap((round) => [
      [bidOf(round) + 2, points(round)] as const,
      [bidOf(round) + 4, sum([bidOf(round) + 2, bidOf(round) + 3])] as const,
      [round, runningTotal(round)] as const,
    ]),
    [
      70,
      (cells) =>
        toNumber(
          cells
            .slice(0, 10)
            .filter((cell) => cell !== "")
            .at(-1),
        ),
    ],
  ],
};
