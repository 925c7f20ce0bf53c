import { calculateAverages, generateHistoryPoints, generatePoints, toNumber } from "@/core/ranking";
import type { ScoreCells } from "@/core/records";

/** What the strip of turns shows, in the order in which its button steps through them. */
export enum StatsMode {
  Points,
  Scores,
  AveragePoints,
  AverageScores,
}

/** Newest first, like the strip; the initial score's place comes last and is dropped. */
const series: Record<StatsMode, (scores: ScoreCells) => number[]> = {
  [StatsMode.Points]: (scores) => generateHistoryPoints([...scores].reverse()),
  [StatsMode.Scores]: (scores) => scores.map(toNumber).reverse(),
  [StatsMode.AveragePoints]: (scores) => calculateAverages(generatePoints(scores)).reverse(),
  [StatsMode.AverageScores]: (scores) => calculateAverages(scores).reverse(),
};

const withSign = (value: number) => (value < 0 ? `${value}` : `+${value}`);

/** One entry for each turn, the newest first, as the strip writes it. */
export function turnSeries(scores: ScoreCells, mode: StatsMode): { turn: number; text: string }[] {
  const values = series[mode](scores).slice(0, -1);
  const isGain = mode === StatsMode.Points || mode === StatsMode.AveragePoints;
  return values.map((value, index) => ({
    turn: values.length - index,
    text: isGain ? withSign(value) : `${value}`,
  }));
}
