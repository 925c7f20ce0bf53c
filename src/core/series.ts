import { toNumber } from "./ranking";
import type { DataToDisplay, ScoreCells } from "./records";

/** What charts and statistics show of a player's running totals: a value for each turn after the initial score's. */
export const seriesOf: Record<DataToDisplay, (scores: ScoreCells) => number[]> = {
  scores: (scores) => scores.map(toNumber),
  points: (scores) => gains(scores),
  averagesScores: (scores) => averages(scores),
  averagesPoints: (scores) => averages(gains(scores)),
};

const gains = (scores: ScoreCells) =>
  scores.map((cell, index) => toNumber(cell) - toNumber(scores[index - 1]));

/** The rounded mean after each turn, without the initial value. */
const averages = (series: ScoreCells) => {
  let sum = 0;
  const means = series.slice(1).map((cell, index) => {
    sum += toNumber(cell);
    return roundHalfAwayFromZero(sum / (index + 1));
  });
  return [0, ...means];
};

// Adding 0 turns -0, which formats as "-0", into 0.
const roundHalfAwayFromZero = (value: number) => Math.sign(value) * Math.round(Math.abs(value)) + 0;
