/*
 * Checks the strip's texts, each written as "turn: text" with the newest first. The first score is
 * where the player started, so it gets no column, and a lone score gives an empty strip.
 */
import type { DataToDisplay } from "@/core/records";
import { turnSeries } from "./turnSeries";

// Halves round away from zero: (15 + 12) / 2 = 13.5 becomes 14, and (-3 - 4) / 2 = -3.5 becomes
// -4. An average of -1 / 3 reads "+0".
test.each<{ data: DataToDisplay; scores: number[]; strip: string[] }>([
  { data: "points", scores: [10, 15, 12], strip: ["2: -3", "1: +5"] },
  { data: "scores", scores: [10, 15, 12], strip: ["2: 12", "1: 15"] },
  { data: "averagesPoints", scores: [10, 15, 12], strip: ["2: +1", "1: +5"] },
  { data: "averagesScores", scores: [10, 15, 12], strip: ["2: 14", "1: 15"] },
  { data: "averagesPoints", scores: [0, -3, -7], strip: ["2: -4", "1: -3"] },
  { data: "averagesPoints", scores: [0, -1, -1, -1], strip: ["3: +0", "2: -1", "1: -1"] },
  { data: "points", scores: [0, 0], strip: ["1: +0"] },
  { data: "points", scores: [7], strip: [] },
  { data: "scores", scores: [7], strip: [] },
  { data: "averagesScores", scores: [7], strip: [] },
])("the turns of $scores as $data", ({ data, scores, strip }) => {
  expect(turnSeries(scores, data).map(({ turn, text }) => `${turn}: ${text}`)).toEqual(strip);
});
