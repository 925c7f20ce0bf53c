/*
 * Plays two browser tabs with one set of stores. What the other tab does is written straight to
 * storage, past the counter; `takeOver` then gets the changed keys, or a mocked `refresh` reports
 * them during a save. The assertions compare the open game, the list and the stored games. Each
 * test begins with `played` open in the counter and second in the list, behind `other`.
 */
import { keyValueStore } from "@/platform/keyValueStore";
import { defaultCounterSettings } from "./constants";
import { takeOver } from "./otherTabs";
import type { GameRecord } from "./records";
import { addFavourites, addStoredGame, getAllGames, removeStoredGamesByIds } from "./storage";
import { useStoreCounter, useStoreFavourites, useStoreGames } from "./stores";
import { makeGame, makePlayer } from "./testing/games";

const ben = makePlayer({ uuid: "ben", name: "Ben", position: 2 });
const played = makeGame({ id: "played", players: [makePlayer(), ben] });
const other = makeGame({ id: "other" });

const counter = () => useStoreCounter.getState();

beforeEach(() => {
  jest.useFakeTimers();
  for (const game of [played, other]) addStoredGame(game);
  useStoreGames.setState({ games: [other, played] });
  useStoreCounter.setState({ currentGame: played, currentPlayers: played.players });
});
afterEach(() => jest.useRealTimers());

// Ada's 5 points still wait for their timer when Ben's 7 arrive from storage. They have to land on
// the game taken over: adding them to the old copy would lose the 7.
test("a turn saved in another tab and the points in hand in this one both count", () => {
  counter().updatePointsPlayer("ada", 5);
  addStoredGame({ ...played, players: [makePlayer(), { ...ben, scores: [0, 7] }] });
  takeOver(["played"]);
  jest.runOnlyPendingTimers();

  const [stored] = getAllGames();
  expect(stored?.players).toMatchObject([{ scores: [0, 5] }, { scores: [0, 7] }]);
  expect(useStoreGames.getState().games).toEqual([stored, other]);
});

// `takeOver` is left out on purpose, so the counter still holds Ben without his 7. Saving one tick
// of Ada's clock must bring her time to 1 without writing those old scores back.
test("a clock that still runs on an old copy of the game takes no turn back", () => {
  addStoredGame({ ...played, players: [makePlayer(), { ...ben, scores: [0, 7] }] });
  counter().updateTimePlayer({ uuid: "ada", clockValue: "instantStopwatch" });
  expect(getAllGames()[0]?.players).toMatchObject([{ time: 1 }, { scores: [0, 7] }]);
});

test("a turn counts on top of what another tab has saved unnoticed", () => {
  addStoredGame({ ...played, players: [makePlayer(), { ...ben, scores: [0, 7] }] });
  // A key returned by `refresh` makes `areChangedElsewhere` answer true, the only hint this tab
  // gets here that its copy is old.
  jest.spyOn(keyValueStore, "refresh").mockReturnValueOnce(["played"]);
  counter().updateGame("ada", 5);
  expect(getAllGames()[0]?.players).toMatchObject([{ scores: [0, 5] }, { scores: [0, 7] }]);

  // The same hint for a deleted game: the turn must not store it again.
  removeStoredGamesByIds(["played"]);
  jest.spyOn(keyValueStore, "refresh").mockReturnValueOnce(["played"]);
  counter().updateGame("ada", 5);
  expect(getAllGames()).toEqual([other]);
});

test("a game deleted in another tab stays deleted", () => {
  removeStoredGamesByIds(["played"]);
  takeOver(["played"]);
  // The open game is gone, so the counter moves on to the one that is left.
  expect(counter()).toMatchObject({ currentGame: other, currentPlayers: other.players });
  expect(useStoreGames.getState().games).toEqual([other]);
});

test("a game touched in another tab changes its place only with its date", () => {
  const placesAfter = (change: Partial<GameRecord>) => {
    addStoredGame({ ...played, ...change });
    takeOver(["played"]);
    return useStoreGames.getState().games.map(({ id }) => id);
  };
  // The new status alone leaves `played` second; the later date then moves it to the front.
  expect(placesAfter({ status: false })).toEqual(["other", "played"]);
  expect(placesAfter({ updatedAt: "Wed, 01 Jan 2025 08:00:00 GMT" })).toEqual(["played", "other"]);
});

test("only a game whose time runs by itself runs on in both tabs", () => {
  const resumed = (durationCalculationValue: boolean) => {
    const paused = { ...played, status: false };
    useStoreCounter.setState({ currentGame: paused });
    addStoredGame({ ...played, settings: { ...defaultCounterSettings, durationCalculationValue } });
    takeOver(["played"]);
    return counter().currentGame?.status;
  };
  // With true, time counts while the counter is shown, so the pause in this tab stands. With
  // false, only the user pauses, so the running state comes over from storage.
  expect([resumed(true), resumed(false)]).toEqual([false, true]);
});

test("a game that runs in another tab and waits in this one runs on there, with the time played", () => {
  const running = {
    ...played,
    isStatusTimestamp: Date.now() - 60_000,
    settings: { ...defaultCounterSettings, durationCalculationValue: true },
  };
  useStoreCounter.setState({ currentGame: { ...running, status: false } });
  addStoredGame(running);
  takeOver(["played"]);
  const stored = () => getAllGames().find(({ id }) => id === "played");

  counter().updateGame("ada", 5);
  expect(counter().currentGame?.status).toBe(false);
  // The turn is saved from a paused copy, yet must neither stop the stored game nor move its
  // start.
  expect(stored()).toMatchObject({ status: true, isStatusTimestamp: running.isStatusTimestamp });

  counter().updateGameStatus(true);
  counter().updateGameStatus(false);
  // The pause counts from the other tab's start, 60,000 ms ago; a start reset by the resume would
  // give 0, as the fake clock stands still.
  expect(stored()).toMatchObject({ status: false, duration: 60_000 });
});

test("favourites and settings come over without disturbing the game", () => {
  addFavourites(["agricola"]);
  takeOver(["favourites"]);
  expect(useStoreFavourites.getState().favourites).toEqual(["agricola"]);
  // `toBe` asks for the very same object: keys without a game id never reach `takeOverGames`.
  expect(counter().currentGame).toBe(played);
});
