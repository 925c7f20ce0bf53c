import { toNumber } from "@/core/ranking";
import { add, type Cells, type Formula, type Rule } from "@/core/scoring";

/** What the games' rules are built from. */

/** The cells from one to another, or every `step`th of them. */
export const span = (first: number, last: number, step = 1): number[] =>
  Array.from({ length: Math.floor((last - first) / step) + 1 }, (_, place) => first + place * step);

const read = (cells: Cells, group: number[]) => group.map((cell) => cells[cell] ?? "");

export const isEmpty = (cells: Cells, group: number[]) => read(cells, group).every((cell) => cell === "");

/** Nothing as long as nothing is entered. */
export const sum =
  (group: number[]): Formula =>
  (cells) =>
    isEmpty(cells, group) ? "" : add(read(cells, group));

/** 0 as long as nothing is entered. */
export const total =
  (group: number[]): Formula =>
  (cells) =>
    add(read(cells, group));

/** Nothing until both are entered. */
export const product =
  (one: number, other: number): Formula =>
  (cells) =>
    cells[one] === "" || cells[other] === "" ? "" : toNumber(cells[one]) * toNumber(cells[other]);

/** 0 until all are entered. */
export const lowest = (cells: Cells, group: number[]): number =>
  read(cells, group).includes("") ? 0 : Math.min(...read(cells, group).map(toNumber));

/** What a number of things is worth. */
export type Worth = (count: number) => number;

export const each =
  (points: number): Worth =>
  (count) =>
    count * points;

/** A point for every threshold that is reached, and one less than none below the first. */
export const bands =
  (...thresholds: number[]): Worth =>
  (count) =>
    thresholds.filter((threshold) => count >= threshold).length || -1;

/** The points for as many things as a cell says. */
export const worth =
  (cell: number, points: Worth): Formula =>
  (cells) =>
    points(toNumber(cells[cell]));

/**
 * A sheet on which players enter how many they have: first these rows, then the points of each in the same
 * order, then the total, which stays 0 on an empty sheet whatever missing things cost.
 */
export function counts(rows: Worth[]): Rule {
  const entries = span(0, rows.length - 1);
  const pointsOf = (row: number) => row + rows.length;
  const sumOfPoints = total(entries.map(pointsOf));
  return {
    derived: [
      ...rows.map((points, row) => [pointsOf(row), worth(row, points)] as const),
      [2 * rows.length, (cells, others) => (isEmpty(cells, entries) ? 0 : sumOfPoints(cells, others))],
    ],
  };
}
