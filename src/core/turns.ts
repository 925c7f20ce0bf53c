import { findGameByName } from "./catalogue";
import type { GameRecord } from "./records";

/**
 * How many cells each player of a card counter had before the first turn: the initial score, or the whole
 * blank sheet of a published game that has no score sheet here yet.
 */
export const cellsAtStart = (game: Pick<GameRecord, "counter"> | null) =>
  findGameByName(game?.counter)?.scores.length ?? 1;
