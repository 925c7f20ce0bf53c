import type { PlayerRecord, ScoreCell } from "./records";

/** A cell's or field's number; what doesn't read as one counts 0. */
export const toNumber = (value: number | string | null | undefined): number => Number(value ?? 0) || 0;

/**
 * Places every player by one cell, equal scores sharing the better place (1, 1, 3), in seat order. A mark in one of
 * the winning cells goes before any score.
 */
export const calculateRanking = (
  players: PlayerRecord[],
  highestFirst: boolean,
  totalCell = -1,
  winningCells: readonly number[] = [],
): PlayerRecord[] => {
  const standings = players.map(({ scores }) => ({
    hasWon: winningCells.some((cell) => (scores[cell] ?? "") !== ""),
    total: toNumber(scores.at(totalCell)),
  }));
  type Standing = (typeof standings)[number];
  const isAhead = (one: Standing, other: Standing) => {
    if (one.hasWon !== other.hasWon) return one.hasWon;
    return highestFirst ? one.total > other.total : one.total < other.total;
  };
  return players
    .map((player, index) => {
      const ranking = 1 + standings.filter((standing) => isAhead(standing, standings[index]!)).length;
      return ranking === player.ranking ? player : { ...player, ranking };
    })
    .sort((a, b) => a.position - b.position);
};

/** The gain of each turn, after the initial score. */
export const generatePoints = (series: ScoreCell[]): number[] =>
  series.map((cell, index) => toNumber(cell) - toNumber(series[index - 1]));

/** The gain of each turn of a series that has the newest first; 0 stands for the initial score. */
export const generateHistoryPoints = (series: ScoreCell[]): number[] => [
  ...series.slice(1).map((older, index) => toNumber(series[index]) - toNumber(older)),
  0,
];

/** The rounded mean after each turn, without the initial value. */
export const calculateAverages = (series: ScoreCell[]): number[] => {
  let sum = 0;
  const means = series.slice(1).map((cell, index) => {
    sum += toNumber(cell);
    return roundHalfAwayFromZero(sum / (index + 1));
  });
  return [0, ...means];
};

// Adding 0 turns -0, which formats as "-0", into 0.
const roundHalfAwayFromZero = (value: number) => Math.sign(value) * Math.round(Math.abs(value)) + 0;

/** Whether two records hold the same values, whatever the order of their keys. */
export const areFlatObjectsEqual = (a: object, b: object): boolean => sortedText(a) === sortedText(b);

const sortedText = (record: object) =>
  JSON.stringify(Object.entries(record).sort(([a], [b]) => a.localeCompare(b)));
