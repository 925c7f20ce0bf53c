/*
 * Checks plotOf and turnAt by their results: which labels the axes get, whether values and turns
 * lie inside the drawing area, and which turn a touch gives. Being the very object `upright` is
 * what makes a size count as portrait, so a copy of it would be laid out as landscape.
 */
import { plotOf, turnAt } from "./plot";

const upright = { width: 380, height: 500 };
const lying = { width: 600, height: 250 };
/**
 * The count includes turn 0, the initial score: turns(201) runs from 0 to 200.
 */
const turns = (count: number, value = (turn: number) => turn) =>
  Array.from({ length: count }, (_, k) => value(k));
const labels = (ticks: { label: string }[]) => ticks.map(({ label }) => label).join(" ");

// The value axis starts one below the lowest score. For the first turn it spans -1 to 1.05, the
// 0.05 being a twentieth of the highest, and ticks between whole numbers are dropped, which leaves
// -1, 0 and 1.
test.each([
  ["a first turn", [[0, 1]], upright, "0 1", "-1 0 1"],
  [
    "scores below zero",
    [
      [0, -20],
      [0, -30, -60],
    ],
    upright,
    "0 1 2",
    "-60 -50 -40 -30 -20 -10 0",
  ],
  ["nothing above zero", [[-8], [-9, -10]], upright, "0 1", "-11 -10 -9 -8"],
  ["thousands", [[0, 45000, 99999]], lying, "0 1 2", "0 50,000 100,000"],
  ["200 turns", [turns(201)], upright, "0 50 100 150 200", "0 50 100 150 200"],
])("labels of %s", (_, series, size, xLabels, yLabels) => {
  const plot = plotOf(series, size, size === upright);
  expect(labels(plot.xTicks)).toBe(xLabels);
  expect(labels(plot.yTicks)).toBe(yLabels);
});

// Equal scores must still span a range: three times 5 gives 4 to 5.25 in portrait and 4 to 6 in
// landscape.
test.each([
  ["few turns", [turns(11)]],
  ["200 turns with long labels", [turns(201, (turn) => -99999 + turn)]],
  ["a high score only", [turns(3, () => 5)]],
  ["low scores only", [turns(3, () => -99999)]],
])("everything has room on the card: %s", (_, series) => {
  for (const size of [upright, lying]) {
    const { x, y, left, right, bottom, numberOfTurns } = plotOf(series, size, size === upright);
    expect(x(0)).toBeGreaterThan(left);
    expect(x(numberOfTurns - 1)).toBeLessThan(right);
    for (const value of series.flat()) {
      expect(y(value)).toBeGreaterThan(0);
      expect(y(value)).toBeLessThan(bottom);
    }
  }
});

test("a touch picks the nearest turn, also beside the chart", () => {
  const plot = plotOf([turns(11), turns(4)], upright, true);
  const between = (a: number, b: number, share: number) => plot.x(a) + share * (plot.x(b) - plot.x(a));
  // Places beyond either end are clamped to turns 0 and 10, and those in between are rounded. The
  // series of four values doesn't shorten the range, as the longest one counts.
  expect(
    [-50, plot.x(0), between(3, 4, 0.4), between(3, 4, 0.6), plot.x(10), 900].map((at) => turnAt(plot, at)),
  ).toEqual([0, 0, 3, 4, 10, 10]);
});
