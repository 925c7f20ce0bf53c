import type { PlayerRecord } from "./records";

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
