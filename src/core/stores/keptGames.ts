import { calculateRanking } from "@/core/ranking";
import { type GameRecord, type PlayerRecord, withoutPendingPoints } from "@/core/records";
import {
  addClock,
  addStoredGame,
  addStoredGames,
  getAllGames,
  getGames,
  isChangedElsewhere,
  lastUpdatedFirst,
  removeStoredGames,
  removeStoredGamesByIds,
} from "@/core/storage";
import { useStoreGames } from "./games";
import { useStoreHistoryGames } from "./historyGames";

/** The only ways in which games come, change and go: storage, list, history and counter stay in step. */
export type KeptGames = {
  /** The game on the counter screen, as it was last saved. */
  currentGame: GameRecord | null;
  /** Its players, with the points that they have entered but not yet added. */
  currentPlayers: PlayerRecord[];
  /** Puts another of the games on the counter, or none. */
  setCurrentGame: (game: GameRecord | null) => void;
  /** A new game comes first in the list and on the counter. */
  addGame: (game: GameRecord) => void;
  /** A game edited in its form keeps its place in the list and comes on the counter. */
  replaceGame: (game: GameRecord) => void;
  /** Games from outside; false, and nothing changed, when there is no room for all of them. */
  importGames: (games: GameRecord[]) => boolean;
  /** Every game goes if none is named. */
  removeGames: (ids?: string[]) => void;
  /** Shows the stored games as they are, the newest on the counter. */
  showGames: (games: GameRecord[]) => void;
  /** Takes over what another tab of the browser has done to these games. */
  takeOverGames: (ids: string[]) => void;
  /** The game as it is now, unless it was deleted in another tab. */
  findGame: (id: string) => GameRecord | undefined;
};

/** What they need of the counter store around them. */
type Counter = KeptGames & { commitAllPoints: () => void };

type Change = {
  /** The players as they are from now on; without them the game keeps its own. */
  players?: PlayerRecord[];
  fields?: Partial<GameRecord>;
  /** The cell by which they are ranked anew, and those where a mark wins whatever stands in it. */
  ranksBy?: { totalCell?: number; winningCells?: readonly number[] };
  /** Whether `updatedAt` becomes now. */
  stamps?: boolean;
  /** The player whose clock is all that changes. */
  clockOf?: string;
};

export const keptGames = (set: (change: Partial<Counter>) => void, get: () => Counter) => {
  const listed = () => useStoreGames.getState().games;
  const list = (games: GameRecord[]) => useStoreGames.getState().setGames(games);
  const putFirst = (game: GameRecord) => list([game, ...listed().filter(({ id }) => id !== game.id)]);
  const putInPlace = (game: GameRecord) =>
    list(listed().map((other) => (other.id === game.id ? game : other)));

  /** The history follows by itself only when it is opened. */
  const listEverywhere = (games: GameRecord[]) => {
    list(games);
    useStoreHistoryGames.getState().setHistoryGames(games);
  };

  const setCurrentGame = (game: GameRecord | null) => {
    // Later they would become a turn of this one.
    get().commitAllPoints();
    set({ currentGame: game, currentPlayers: game?.players ?? [] });
  };

  const showGames = (games: GameRecord[]) => {
    listEverywhere(games);
    setCurrentGame(games[0] ?? null);
  };

  const takeOverGames = (ids: string[]) => {
    const others = listed().filter(({ id }) => !ids.includes(id));
    const games = lastUpdatedFirst([...others, ...getGames(ids)]);
    listEverywhere(games);

    const { currentGame, currentPlayers } = get();
    if (currentGame && !ids.includes(currentGame.id)) return;
    const stored = games.find(({ id }) => id === currentGame?.id);
    const game = stored && currentGame ? waitingAs(currentGame, stored) : (games[0] ?? null);
    // Not by setCurrentGame, which would first save the points in hand over the other tab's turns.
    set({ currentGame: game, currentPlayers: game ? withPointsInHand(game.players, currentPlayers) : [] });
  };

  const findGame = (gameId: string) => {
    if (isChangedElsewhere(gameId)) takeOverGames([gameId]);
    return listed().find(({ id }) => id === gameId);
  };

  /** The only road by which the game on the counter changes in play; it starts from what is stored. */
  const changeGame = (change: (players: PlayerRecord[], game: GameRecord) => Change) => {
    const id = get().currentGame?.id;
    if (id !== undefined && isChangedElsewhere(id)) takeOverGames([id]);
    const { currentGame, currentPlayers } = get();
    // Another one comes on the counter when it was deleted elsewhere.
    if (!currentGame || currentGame.id !== id) return;

    // While it waits here it may run in another tab: a turn must not pause it there.
    const runs = currentGame.status || listed().some((game) => game.id === id && game.status);
    const before = { ...currentGame, status: runs };
    const { players, fields, ranksBy, stamps = true, clockOf } = change(currentPlayers, before);
    const isHighestFirst = !!currentGame.settings.rankingCriterionValue;
    const live =
      players && ranksBy
        ? calculateRanking(players, isHighestFirst, ranksBy.totalCell, ranksBy.winningCells)
        : players;
    const game: GameRecord = {
      ...before,
      ...fields,
      players: withoutPendingPoints(live ?? currentGame.players),
      updatedAt: stamps ? new Date().toUTCString() : currentGame.updatedAt,
    };
    if (clockOf) addClock(game, clockOf);
    else addStoredGame(game);
    putFirst(game);
    const shown = fields?.status === undefined ? waitingAs(currentGame, game) : game;
    set(live ? { currentGame: shown, currentPlayers: live } : { currentGame: shown });
  };

  const kept: KeptGames = {
    currentGame: null,
    currentPlayers: [],
    setCurrentGame,
    addGame: (game) => {
      setCurrentGame(game);
      addStoredGame(game);
      putFirst(game);
    },
    replaceGame: (game) => {
      setCurrentGame(game);
      addStoredGame(game);
      putInPlace(game);
    },
    importGames: (games) => {
      // Before the games are read back, or the turn in hand would be missing from them.
      get().commitAllPoints();
      const areSaved = addStoredGames(games);
      if (areSaved) showGames(getAllGames());
      return areSaved;
    },
    removeGames: (ids) => {
      // Points that became a turn later would save their game again.
      get().commitAllPoints();
      if (ids) removeStoredGamesByIds(ids);
      else removeStoredGames();
      showGames(ids ? listed().filter(({ id }) => !ids.includes(id)) : []);
    },
    showGames,
    takeOverGames,
    findGame,
  };
  return { kept, changeGame };
};

/** Resumed in another tab, a game doesn't run here as well: its clocks would tick twice. */
const waitingAs = (current: GameRecord, stored: GameRecord): GameRecord =>
  stored.status && !current.status && stored.settings.durationCalculationValue
    ? { ...stored, status: false }
    : stored;

const withPointsInHand = (players: PlayerRecord[], live: PlayerRecord[]) =>
  players.map((player) => ({
    ...player,
    points: live.find(({ uuid }) => uuid === player.uuid)?.points ?? 0,
  }));
