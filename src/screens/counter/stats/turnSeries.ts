import type { DataToDisplay, ScoreCells } from "@/core/records";
import { seriesOf } from "@/core/series";

/** What the strip of turns shows, in the order in which its button steps through it. */
export const dataOfStrip: readonly DataToDisplay[] = ["points", "scores", "averagesPoints", "averagesScores"];

const withSign = (value: number) => (value < 0 ? `${value}` : `+${value}`);

/** One entry for each turn, the newest first, as the strip writes it. */
export function turnSeries(scores: ScoreCells, data: DataToDisplay): { turn: number; text: string }[] {
  const isGain = data === "points" || data === "averagesPoints";
  return seriesOf[data](scores)
    .map((value, turn) => ({ turn, text: isGain ? withSign(value) : `${value}` }))
    .slice(1)
    .reverse();
}
