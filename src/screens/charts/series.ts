import { calculateAverages, generatePoints, toNumber } from "@/core/ranking";
import type { DataToDisplay, PlayerRecord, ScoreCells } from "@/core/records";

/** One player's line: a value for each turn, of which the first is the initial score's. Only active ones are shown. */
export type PlayerSeries = { player: PlayerRecord; values: number[]; isActive: boolean };

/** What each data choice draws of a player's running totals. */
export const seriesOf: Record<DataToDisplay, (scores: ScoreCells) => number[]> = {
  scores: (scores) => scores.map(toNumber),
  points: generatePoints,
  averagesScores: calculateAverages,
  averagesPoints: (scores) => calculateAverages(generatePoints(scores)),
};
