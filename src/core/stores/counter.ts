import { create } from "zustand";
import { findGameByName } from "@/core/catalogue";
import { clockStart } from "@/core/clock";
import { toNumber } from "@/core/ranking";
import type { PlayerRecord, ScoreCell } from "@/core/records";
import { enter, type Rule, sumBefore, totalCellOf } from "@/core/scoring";
import { cellsAtStart } from "@/core/turns";
import { type KeptGames, keptGames } from "./keptGames";
import { type PendingPoints, pendingPoints } from "./pendingPoints";

export type CounterStore = PendingPoints &
  KeptGames & {
    /* These save the game at once, and do nothing without one */
    /** Adds points to the player's score as a new turn. */
    updateGame: (playerUuid: string, points: number) => void;
    /** Undoes the player's last turn; the initial score stays. */
    deleteLastEntryToScores: (playerUuid: string) => void;
    resetGame: () => void;
    /** Sets a player's clock to `resetValue`, or lets it go on by a second. */
    updateTimePlayer: (change: { uuid: string; clockValue?: string; resetValue?: number }) => void;
    /** Lets the game's time run from now on, or pauses it with the time played. */
    updateGameStatus: (status: boolean) => void;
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

export const useStoreCounter = create<CounterStore>()((set, get) => {
  const { kept, changeGame } = keptGames(set, get);

  const isPlaying = (playerUuid: string) => get().currentPlayers.some(({ uuid }) => uuid === playerUuid);

  return {
    ...kept,
    ...pendingPoints(set, get),

    updateGame: (playerUuid, points) =>
      changeGame((players) => ({
        players: players.map((player) => {
          if (player.uuid !== playerUuid) {
            return player.isLastActivePlayer ? { ...player, isLastActivePlayer: false } : player;
          }
          const scores = [...player.scores, toNumber(player.scores.at(-1)) + points];
          return { ...player, scores, points: 0, isLastActivePlayer: true };
        }),
        ranksBy: lastCell,
      })),
    deleteLastEntryToScores: (playerUuid) =>
      changeGame((players, game) => ({
        players: withChanged(players, playerUuid, ({ scores }) => ({
          scores: scores.length > cellsAtStart(game, scores) ? scores.slice(0, -1) : scores,
        })),
        ranksBy: lastCell,
        stamps: false,
      })),
    resetGame: () =>
      changeGame((players, { settings }) => ({
        players: players.map((player) => ({
          ...player,
          scores: player.scores.slice(0, 1),
          points: 0,
          time: clockStart(settings),
          isLastActivePlayer: false,
        })),
        fields: { status: true, isStatusTimestamp: Date.now() },
        ranksBy: lastCell,
      })),
    updateTimePlayer: ({ uuid, clockValue, resetValue }) => {
      if (!isPlaying(uuid)) return;
      changeGame((players) => ({
        players: withChanged(players, uuid, ({ time }) => ({
          time: resetValue ?? time + secondsPerTick(clockValue),
        })),
        clockOf: uuid,
      }));
    },
    // In one save: another tab of the browser follows each.
    updateGameStatus: (status) =>
      changeGame((_, game) => {
        const now = Date.now();
        // In another tab it may run already: what it has played there counts, too.
        const isStatusTimestamp = game.status ? game.isStatusTimestamp : now;
        if (status) return { fields: { status, isStatusTimestamp } };
        // The device's clock may have been set back since.
        const duration = game.duration + Math.max(0, now - isStatusTimestamp);
        return { fields: { status, duration }, stamps: false };
      }),
    updateCardOrientation: (playerUuid) => {
      if (!isPlaying(playerUuid)) return;
      changeGame((players) => ({
        players: withChanged(players, playerUuid, ({ cardOrientation }) => ({
          cardOrientation: cardOrientation === "0deg" ? "180deg" : "0deg",
        })),
        stamps: false,
      }));
    },

    scoreCell: (playerUuid, value, index, rule) =>
      changeGame((players, { counter }) => ({
        players: enter(players, playerUuid, value, index, rule),
        ranksBy: { totalCell: totalCellOf(rule), winningCells: findGameByName(counter)?.winningCells },
      })),
    updateGameCustom: (playerUuid, value, index, totalIndex) =>
      get().scoreCell(playerUuid, value, index, sumBefore(totalIndex)),
    updateCheckbox: (playerUuid, value, index) =>
      changeGame((players) => ({ players: enter(players, playerUuid, value, index, { derived: [] }) })),
    resetSpecificGame: () =>
      changeGame((players, { counter }) => {
        const template = findGameByName(counter)?.scores ?? [];
        return {
          players: players.map((player) => ({ ...player, scores: [...template] })),
          ranksBy: lastCell,
        };
      }),
  };
});

const withChanged = (
  players: PlayerRecord[],
  playerUuid: string,
  change: (player: PlayerRecord) => Partial<PlayerRecord>,
) => players.map((player) => (player.uuid === playerUuid ? { ...player, ...change(player) } : player));

/** On player cards the running total. */
const lastCell = { totalCell: -1 };

const secondsPerTick = (clockValue?: string) => {
  if (clockValue === "instantStopwatch" || clockValue === "continuousStopwatch") return 1;
  if (clockValue === "instantTimer" || clockValue === "continuousTimer") return -1;
  return 0;
};
