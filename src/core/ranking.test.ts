import {
  areFlatObjectsEqual,
  calculateAverages,
  calculateRanking,
  generateHistoryPoints,
  generatePoints,
  toNumber,
} from "./ranking";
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
  const players = totals.map((total, index) => makePlayer({ position: index + 1, scores: [99, total] }));
  const ranked = calculateRanking(players.reverse(), highestFirst);
  expect(ranked.map(({ position }) => position)).toEqual([1, 2, 3]);
  expect(ranked.map(({ ranking }) => ranking)).toEqual(places);
});

test("turn by turn: gains and averages of running totals", () => {
  expect(generatePoints([10, 15, 12])).toEqual([10, 5, -3]);
  expect(generateHistoryPoints([12, 15, 10])).toEqual([-3, 5, 0]);
  expect(generateHistoryPoints([])).toEqual([0]);
  expect(calculateAverages([10, 15, 12])).toEqual([0, 15, 14]);
  expect(calculateAverages([0, -2, -3])).toEqual([0, -2, -3]);
  expect(calculateAverages([0, -1, 1, -1])).toEqual([0, -1, 0, 0]);
  expect(calculateAverages([])).toEqual([0]);
});

test("settings are equal by their values, not by the order of their keys", () => {
  expect(areFlatObjectsEqual({ a: 1, b: "" }, { b: "", a: 1 })).toBe(true);
  expect(areFlatObjectsEqual({ a: 1 }, { a: "1" })).toBe(false);
  expect(areFlatObjectsEqual({ a: 1 }, { a: 1, b: 1 })).toBe(false);
});
