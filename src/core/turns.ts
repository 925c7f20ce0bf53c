import { findGameByName } from "./catalogue";
import type { GameRecord, ScoreCells } from "./records";

/**
 * How many cells this player of a card counter had before the first turn: the initial score, or the whole
 * blank sheet of a published game that had no score sheet here yet.
 */
export const cellsAtStart = (game: Pick<GameRecord, "counter"> | null, scores: ScoreCells) => {
  const blank = findGameByName(game?.counter)?.scores;
  return blank?.every((cell, index) => cell === scores[index]) ? blank.length : 1;
};

/** No points yet, for anyone. */
export const hasNoTurns = (game: Pick<GameRecord, "counter" | "players">) =>
  game.players.every(({ scores }) => scores.length === cellsAtStart(game, scores));
