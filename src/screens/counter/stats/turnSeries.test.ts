import { StatsMode, turnSeries } from "./turnSeries";

const { Points, Scores, AveragePoints, AverageScores } = StatsMode;

test.each([
  { mode: Points, scores: [10, 15, 12], strip: ["2: -3", "1: +5"] },
  { mode: Scores, scores: [10, 15, 12], strip: ["2: 12", "1: 15"] },
  { mode: AveragePoints, scores: [10, 15, 12], strip: ["2: +1", "1: +5"] },
  { mode: AverageScores, scores: [10, 15, 12], strip: ["2: 14", "1: 15"] },
  { mode: AveragePoints, scores: [0, -3, -7], strip: ["2: -4", "1: -3"] },
  { mode: AveragePoints, scores: [0, -1, -1, -1], strip: ["3: +0", "2: -1", "1: -1"] },
  { mode: Points, scores: [0, 0], strip: ["1: +0"] },
  { mode: Points, scores: [7], strip: [] },
  { mode: Scores, scores: [7], strip: [] },
  { mode: AverageScores, scores: [7], strip: [] },
])("the turns of $scores in mode $mode", ({ mode, scores, strip }) => {
  expect(turnSeries(scores, mode).map(({ turn, text }) => `${turn}: ${text}`)).toEqual(strip);
});
