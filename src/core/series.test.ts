/*
 * Checks the four chart series against small running totals, negative and empty ones included.
 */
import type { DataToDisplay, ScoreCells } from "./records";
import { seriesOf } from "./series";

// Halves round away from zero: gains of -2 and -3 average -2.5, shown as -3. A mean of -1/3 must
// give 0, because `toEqual` tells -0 apart.
test.each<[DataToDisplay, ScoreCells, number[]]>([
  ["scores", ["", 5, 12], [0, 5, 12]],
  ["points", ["", 5, 12], [0, 5, 7]],
  ["averagesScores", ["", 5, 12], [0, 5, 9]],
  ["averagesPoints", ["", 5, 12], [0, 5, 6]],
  ["points", [10, 13, 14], [10, 3, 1]],
  ["averagesScores", [10, 13, 14], [0, 13, 14]],
  ["averagesPoints", [10, 13, 14], [0, 3, 2]],
  ["averagesPoints", [0, -2, -5], [0, -2, -3]],
  ["averagesScores", [0, -1, 1, -1], [0, -1, 0, 0]],
  ["averagesScores", [], [0]],
])("%s of %j: %j", (data, scores, values) => {
  expect(seriesOf[data](scores)).toEqual(values);
});
