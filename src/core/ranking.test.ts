/*
 * Checks how cells read as numbers and how players are placed by their last cell, with shared
 * places and in seat order.
 */
import { calculateRanking, toNumber } from "./ranking";
import type { ScoreCell } from "./records";
import { makePlayer } from "./testing/games";

test.each([
  ["", 0],
  [" 7 ", 7],
  ["-3.5", -3.5],
  ["1,5", 0],
  [undefined, 0],
  [Number.NaN, 0],
])("%p reads as the number %p", (value, number) => {
  expect(toNumber(value)).toBe(number);
});

test.each<[ScoreCell[], boolean, number[]]>([
  [[30, 20, 30], true, [1, 3, 1]],
  [[5, "", 0], true, [1, 2, 2]],
  [[5, "", 0], false, [3, 1, 1]],
])("last cells %p, highest first %p: places %p", (totals, highestFirst, places) => {
  // The 99 in front must not count, and the reversed list must come back by seat. With the lowest
  // first, "" and 0 share place 1, and 5 comes 1 + 2 = 3rd.
  const players = totals.map((total, index) => makePlayer({ position: index + 1, scores: [99, total] }));
  const ranked = calculateRanking(players.reverse(), highestFirst);
  expect(ranked.map(({ position }) => position)).toEqual([1, 2, 3]);
  expect(ranked.map(({ ranking }) => ranking)).toEqual(places);
});
