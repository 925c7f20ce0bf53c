import { create } from "zustand";
import { findGameByName } from "@/core/catalogue";
import { clockStart } from "@/core/clock";
import { calculateRanking, toNumber } from "@/core/ranking";
import { type GameRecord, type PlayerRecord, type ScoreCell, withoutPendingPoints } from "@/core/records";
import { enter, type Rule, sumBefore, totalCellOf } from "@/core/scoring";
import { addStoredGame } from "@/core/storage";
import { cellsAtStart } from "@/core/turns";
import { useStoreGames } from "./games";
import { type PendingPoints, pendingPoints } from "./pendingPoints";

export type CounterStore = PendingPoints & {
  /** The game on the counter screen, as it was last saved. */
  currentGame: GameRecord | null;
  /** Its players, with the points that they have entered but not yet added. */
  currentPlayers: PlayerRecord[];

  /** The only way to another game, or to another record of this one. Points still pending are added first. */
  setCurrentGame: (currentGame: GameRecord | null) => void;

  /* These save the game at once, and do nothing without one */
  /** Adds points to the player's score as a new turn. */
  updateGame: (playerUuid: string, points: number) => void;
  /** Undoes the player's last turn; the initial score stays. */
  deleteLastEntryToScores: (playerUuid: string) => void;
  resetGame: () => void;
  /** Sets a player's clock to `resetValue`, or lets it go on by a second. */
  updateTimePlayer: (change: { uuid: string; clockValue?: string; resetValue?: number }) => void;
  updateDuration: (duration: number) => void;
  updateGameStatus: (status: boolean) => void;
  updateIsStatusTimestamp: () => void;
  updateCardOrientation: (playerUuid: string) => void;

  /* For score sheets */
  /** Writes a cell and works out all that follows from it: subtotals, total and ranks. */
  scoreCell: (playerUuid: string, value: ScoreCell, index: number, rule: Rule) => void;
  /** The same for a game whose total is the sum of the cells before it. */
  updateGameCustom: (playerUuid: string, value: ScoreCell, index: number, totalIndex: number) => void;
  /** Writes a cell that counts for nothing. */
  updateCheckbox: (playerUuid: string, value: ScoreCell, index: number) => void;
  /** Everyone gets the blank sheet. */
  resetSpecificGame: () => void;
};

type Change = {
  /** The players as they are from now on; without them the game keeps its own. */
  players?: PlayerRecord[];
  fields?: Partial<GameRecord>;
  /** The cell by which they are ranked anew. */
  ranksBy?: number;
  /** Whether `updatedAt` becomes now. */
  stamps?: boolean;
  /** Whether the game comes first in the list of games. */
  leads?: boolean;
};

export const useStoreCounter = create<CounterStore>()((set, get) => {
  /** The only road by which the current game changes: into storage, the list of games and this store. */
  const commit = ({ players, fields, ranksBy, stamps = true, leads = true }: Change) => {
    const { currentGame } = get();
    if (!currentGame) return;
    const live =
      players && ranksBy !== undefined
        ? calculateRanking(players, !!currentGame.settings.rankingCriterionValue, ranksBy)
        : players;
    const game: GameRecord = {
      ...currentGame,
      ...fields,
      players: withoutPendingPoints(live ?? currentGame.players),
      updatedAt: stamps ? new Date().toUTCString() : currentGame.updatedAt,
    };
    addStoredGame(game);
    const { games, setGames } = useStoreGames.getState();
    setGames(
      leads
        ? [game, ...games.filter(({ id }) => id !== game.id)]
        : games.map((other) => (other.id === game.id ? game : other)),
    );
    set(live ? { currentGame: game, currentPlayers: live } : { currentGame: game });
  };

  const changedPlayer = (playerUuid: string, change: (player: PlayerRecord) => Partial<PlayerRecord>) =>
    get().currentPlayers.map((player) =>
      player.uuid === playerUuid ? { ...player, ...change(player) } : player,
    );

  const isPlaying = (playerUuid: string) => get().currentPlayers.some(({ uuid }) => uuid === playerUuid);

  return {
    currentGame: null,
    currentPlayers: [],

    ...pendingPoints(set, get),
    setCurrentGame: (currentGame) => {
      get().commitAllPoints();
      set({ currentGame, currentPlayers: currentGame?.players ?? [] });
    },

    updateGame: (playerUuid, points) =>
      commit({
        players: get().currentPlayers.map((player) => {
          if (player.uuid !== playerUuid) {
            return player.isLastActivePlayer ? { ...player, isLastActivePlayer: false } : player;
          }
          const scores = [...player.scores, toNumber(player.scores.at(-1)) + points];
          return { ...player, scores, points: 0, isLastActivePlayer: true };
        }),
        ranksBy: lastCell,
      }),
    deleteLastEntryToScores: (playerUuid) =>
      commit({
        players: changedPlayer(playerUuid, ({ scores }) => ({
          scores: scores.length > cellsAtStart(get().currentGame, scores) ? scores.slice(0, -1) : scores,
        })),
        ranksBy: lastCell,
        stamps: false,
      }),
    resetGame: () => {
      const { currentGame, currentPlayers } = get();
      if (!currentGame) return;
      const time = clockStart(currentGame.settings);
      commit({
        players: currentPlayers.map((player) => ({
          ...player,
          scores: player.scores.slice(0, 1),
          points: 0,
          time,
          isLastActivePlayer: false,
        })),
        fields: { status: true, isStatusTimestamp: Date.now() },
        ranksBy: lastCell,
      });
    },
    updateTimePlayer: ({ uuid, clockValue, resetValue }) => {
      if (!isPlaying(uuid)) return;
      commit({
        players: changedPlayer(uuid, ({ time }) => ({
          time: resetValue ?? time + secondsPerTick(clockValue),
        })),
      });
    },
    updateDuration: (duration) => commit({ fields: { duration }, stamps: false }),
    updateGameStatus: (status) => commit({ fields: { status }, stamps: false, leads: false }),
    updateIsStatusTimestamp: () => commit({ fields: { isStatusTimestamp: Date.now() } }),
    updateCardOrientation: (playerUuid) => {
      if (!isPlaying(playerUuid)) return;
      commit({
        players: changedPlayer(playerUuid, ({ cardOrientation }) => ({
          cardOrientation: cardOrientation === "0deg" ? "180deg" : "0deg",
        })),
        stamps: false,
      });
    },

    scoreCell: (playerUuid, value, index, rule) =>
      commit({
        players: enter(get().currentPlayers, playerUuid, value, index, rule),
        ranksBy: totalCellOf(rule),
      }),
    updateGameCustom: (playerUuid, value, index, totalIndex) =>
      get().scoreCell(playerUuid, value, index, sumBefore(totalIndex)),
    updateCheckbox: (playerUuid, value, index) =>
      commit({ players: enter(get().currentPlayers, playerUuid, value, index, { derived: [] }) }),
    resetSpecificGame: () => {
      const template = findGameByName(get().currentGame?.counter ?? "")?.scores ?? [];
      commit({
        players: get().currentPlayers.map((player) => ({ ...player, scores: [...template] })),
        ranksBy: lastCell,
      });
    },
  };
});

/** On player cards the running total. */
const lastCell = -1;

const secondsPerTick = (clockValue?: string) => {
  if (clockValue === "instantStopwatch" || clockValue === "continuousStopwatch") return 1;
  if (clockValue === "instantTimer" || clockValue === "continuousTimer") return -1;
  return 0;
};
