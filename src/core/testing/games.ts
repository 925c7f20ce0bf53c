import { defaultCounterSettings } from "@/core/constants";
import type { GameRecord, PlayerRecord } from "@/core/records";

/** Games and players for tests: complete ones, of which a test names only what it is about. */

export const makePlayer = (player: Partial<PlayerRecord> = {}): PlayerRecord => ({
  name: "Ada",
  uuid: "ada",
  position: 1,
  color: "red",
  scores: [0],
  ranking: 1,
  time: 0,
  cardOrientation: "0deg",
  points: 0,
  isLastActivePlayer: false,
  ...player,
});

export const makeGame = (game: Partial<GameRecord> = {}): GameRecord => {
  const players = game.players ?? [makePlayer()];
  return {
    counter: "",
    createdAt: "Mon, 30 Dec 2024 10:00:00 GMT",
    duration: 0,
    id: "game",
    isStatusTimestamp: 0,
    numberOfPlayers: players.length,
    updatedAt: "Mon, 30 Dec 2024 10:00:00 GMT",
    status: true,
    players,
    settings: defaultCounterSettings,
    ...game,
  };
};
