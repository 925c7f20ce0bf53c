/*
 * Runs nextInCycle over cases: onward, round from the last step, from 7, and from an empty cell.
 */
import type { ScoreCell } from "@/core/records";
import { nextInCycle } from "./nextInCycle";

test.each<[ScoreCell[], ScoreCell, ScoreCell]>([
  [[0, 1, 2], "", 1],
  [[0, 1, 2], 2, 0],
  [[0, 1, 2], 7, 0],
  [["", 25, 0], "", 25],
  [["", 25, 0], 0, ""],
])("in %j a tap on %j gives %j", (cycle, value, next) => {
  expect(nextInCycle(cycle, value)).toBe(next);
});
