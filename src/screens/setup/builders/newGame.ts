import type { GameRecord, PlayerRecord, ValidGameFormValues } from "@/core/records";
import { generateUuid } from "@/core/uuid";
import { inSeatOrder, newPlayer, type ResolvedGame, resolveGame } from "./game";
import { positions } from "./positions";

/** A new game; the tutorial marks the first row's player as the last one to have played. */
export function onSubmitNG(values: ValidGameFormValues, marksFirstPlayer = false): GameRecord {
  const game = resolveGame(values);
  const seats = positions(game.rows.length, values.randomFirstPlayerValue);
  const players = game.rows.map((row, index) => ({
    ...newPlayer(row, index, seats[index]!, game),
    isLastActivePlayer: marksFirstPlayer && index === 0,
  }));
  return startedGame(game, players);
}

/** A stored game played again by the same players. */
export function onSubmitRG(values: ValidGameFormValues, oldGame: GameRecord): GameRecord {
  const game = resolveGame(values, oldGame.counter);
  const seats = positions(game.rows.length, values.randomFirstPlayerValue);
  const players = game.rows.map((row, index) => ({
    ...newPlayer(row, index, seats[index]!, game),
    // Players who stay where they sat keep their cards the way up that suits them.
    cardOrientation: (!values.randomFirstPlayerValue && row.cardOrientation) || "0deg",
  }));
  return startedGame(game, players);
}

function startedGame({ settings }: ResolvedGame, players: PlayerRecord[]): GameRecord {
  const now = new Date();
  return {
    counter: settings.gameNameValue,
    createdAt: now.toUTCString(),
    duration: 0,
    id: generateUuid(),
    isStatusTimestamp: now.getTime(),
    numberOfPlayers: players.length,
    updatedAt: now.toUTCString(),
    status: true,
    players: inSeatOrder(players),
    settings,
  };
}
