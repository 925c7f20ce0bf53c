/*
 * Runs the counter store's actions against the storage and the games list they write to, with the
 * date held still. Each test seeds all three through `play`, acts, then checks the live players,
 * the stored game or the list. The stores outlive a test, so `play` overwrites the current game,
 * its players and the list.
 */
import { findGameByName } from "@/core/catalogue";
import { defaultCounterSettings } from "@/core/constants";
import type { GameRecord, ScoreCells } from "@/core/records";
import { addStoredGame, getAllGames } from "@/core/storage";
import { makeGame, makePlayer } from "@/core/testing/games";
import { keyValueStore } from "@/platform/keyValueStore";
import { useStoreCounter } from "./counter";
import { useStoreGames } from "./games";
import { useStoreModal } from "./modal";

/**
 * Both have the form that `toUTCString` gives, so a stamped `updatedAt` can be compared as text.
 */
const earlier = "Mon, 30 Dec 2024 10:00:00 GMT";
const now = "Wed, 01 Jan 2025 08:00:00 GMT";
const other = makeGame({ id: "other" });

const counter = () => useStoreCounter.getState();
const player = (uuid: string) => counter().currentPlayers.find((one) => one.uuid === uuid)!;
const places = () => Object.fromEntries(counter().currentPlayers.map(({ uuid, ranking }) => [uuid, ranking]));
/**
 * Read back from storage, with times saved under the clocks key merged in.
 */
const storedGame = () => getAllGames().find(({ id }) => id === "game");

/** Ada and Ben at the table, and another game that was changed last. */
const play = (ada: ScoreCells, ben: ScoreCells, game: Partial<GameRecord> = {}) => {
  // Ben holds the last turn, so a turn of Ada's has to take the mark from him.
  const players = [
    makePlayer({ uuid: "ada", position: 1, scores: ada, ranking: 1 }),
    makePlayer({ uuid: "ben", position: 2, scores: ben, ranking: 2, isLastActivePlayer: true }),
  ];
  const current = makeGame({ players, updatedAt: earlier, ...game });
  addStoredGame(current);
  // The other game stands first, so that a change to the current one shows as a move to the front.
  useStoreGames.setState({ games: [other, current] });
  useStoreCounter.setState({ currentGame: current, currentPlayers: players });
};

beforeEach(() => {
  keyValueStore.clearAll();
  jest.useFakeTimers({ now: Date.parse(now) });
});
afterEach(() => jest.useRealTimers());

test("a turn is added, ranked, saved and listed first at once", () => {
  play([10], [12]);
  counter().updatePointsPlayer("ada", 5);
  // Entering points is not a turn yet: the stored game keeps its old stamp.
  expect(storedGame()?.updatedAt).toBe(earlier);

  counter().updateGame("ada", 5);
  // 10 + 5 makes 15, which beats Ben's 12.
  expect(player("ada")).toMatchObject({ scores: [10, 15], points: 0, isLastActivePlayer: true, ranking: 1 });
  expect(player("ben")).toMatchObject({ scores: [12], isLastActivePlayer: false, ranking: 2 });
  expect(counter().currentGame).toMatchObject({ updatedAt: now, players: counter().currentPlayers });
  expect(storedGame()).toEqual(counter().currentGame);
  expect(useStoreGames.getState().games).toEqual([counter().currentGame, other]);
});

test("points still pending stay with their player and out of the saved game", () => {
  play([0], [0]);
  counter().updatePointsPlayer("ben", 3);
  counter().updateGame("ada", 1);
  expect(player("ben").points).toBe(3);
  // The raw text is searched, because reading a game through storage drops pending points and
  // would hide a leak.
  expect(keyValueStore.getString("game")).not.toContain('"points":3');
});

// Places follow the last cell: 3 against 5 puts Ben first, 9 against 5 Ada. Ben's single cell is
// his initial score, so undoing leaves it.
test.each<[string, () => void, ScoreCells[], Record<string, number>]>([
  ["an undone turn", () => counter().deleteLastEntryToScores("ada"), [[3], [5]], { ada: 2, ben: 1 }],
  [
    "an undo without a turn",
    () => counter().deleteLastEntryToScores("ben"),
    [[3, 9], [5]],
    { ada: 1, ben: 2 },
  ],
  ["a restart", () => counter().resetGame(), [[3], [5]], { ada: 2, ben: 1 }],
])("%s leaves the right scores and places", (_, act, scores, ranking) => {
  play([3, 9], [5]);
  act();
  expect(counter().currentPlayers.map((one) => one.scores)).toEqual(scores);
  expect(places()).toEqual(ranking);
});

test("a countdown starts anew with a restarted game", () => {
  play([0], [0], { settings: { ...defaultCounterSettings, clockValue: "continuousTimer" } });
  counter().resetGame();
  // The time comes from `clockStart` for these settings, not from zero.
  expect(player("ada").time).toBe(600);
});

test("a published game counted on cards keeps its blank sheet under the turns", () => {
  const sheet = [...findGameByName("Agricola")!.scores];
  play(sheet, sheet, { counter: "Agricola" });
  counter().updateGame("ada", 5);
  counter().deleteLastEntryToScores("ada");
  // The first undo removes the added cell; the second finds only the sheet's own cells and must
  // leave them.
  counter().deleteLastEntryToScores("ada");
  expect(player("ada").scores).toEqual(sheet);
});

test("clearing a score sheet brings back the blank one, with everyone first again", () => {
  play([20], [30], { counter: "Agricola" });
  counter().resetSpecificGame();
  // More than one cell shows that the template replaced the single score. Equal last cells then
  // share first place.
  expect(player("ada").scores.length).toBeGreaterThan(1);
  expect(player("ada").scores).toEqual(player("ben").scores);
  expect(places()).toEqual({ ada: 1, ben: 1 });
});

test("a score sheet's cell counts towards its total and the places", () => {
  play(["", 4, "", 0], ["", 7, "", 7]);
  counter().updateGameCustom("ada", 6, 0, 3);
  // Cell 3 is the sum of those before it: 6 + 4, with the empty cell adding nothing, makes 10
  // against Ben's 7.
  expect(player("ada").scores).toEqual([6, 4, "", 10]);
  expect(places()).toEqual({ ada: 1, ben: 2 });
});

// A `resetValue` wins over the tick, even when it is 0; without either the time stays.
test.each([
  [{ clockValue: "continuousStopwatch" }, 1],
  [{ clockValue: "instantTimer" }, -1],
  [{ clockValue: "instantTimer", resetValue: 60 }, 60],
  [{ clockValue: "instantStopwatch", resetValue: 0 }, 0],
  [{}, 0],
])("a clock at 0 given %j stands at %p", (change, time) => {
  play([0], [0]);
  counter().updateTimePlayer({ uuid: "ada", ...change });
  expect(storedGame()?.players[0]?.time).toBe(time);
});

test("pausing and resuming are one save each, for another tab follows every one", () => {
  // One second has run since the timestamp, so pausing turns 5000 into 6000.
  play([0], [0], { duration: 5000, isStatusTimestamp: Date.parse(now) - 1000 });
  // Spied on only after `play`, whose own save would count otherwise.
  const save = jest.spyOn(keyValueStore, "set");
  counter().updateGameStatus(false);
  // A pause keeps the old `updatedAt`, yet moves the game to the front of the list; resuming
  // stamps it.
  expect(storedGame()).toMatchObject({ status: false, duration: 6000, updatedAt: earlier });
  expect(useStoreGames.getState().games).toEqual([counter().currentGame, other]);
  counter().updateGameStatus(true);
  expect(storedGame()).toMatchObject({ status: true, duration: 6000, updatedAt: now });
  expect(save).toHaveBeenCalledTimes(2);
});

test("without a current game nothing is saved", () => {
  play([0], [0]);
  useStoreCounter.setState({ currentGame: null });
  const { games } = useStoreGames.getState();
  counter().updateGame("ada", 1);
  expect(player("ada").scores).toEqual([0]);
  // The very same array, since `changeGame` returns before it touches the list.
  expect(useStoreGames.getState().games).toBe(games);
});

test("a turn that can't be saved counts all the same, and the player is told", () => {
  jest.spyOn(console, "error").mockImplementation(() => {});
  // With the lowest score winning, Ada's 1 falls behind Ben's 0.
  play([0], [0], { settings: { ...defaultCounterSettings, rankingCriterionValue: false } });
  // Only the next write fails, which is the turn's, as `play` has already saved.
  jest.spyOn(keyValueStore, "set").mockImplementationOnce(() => {
    throw new Error("The storage is full");
  });
  counter().updateGame("ada", 1);
  expect(player("ada")).toMatchObject({ scores: [0, 1], ranking: 2 });
  // The alert comes through the handler that the modal store registers when it is imported.
  expect(useStoreModal.getState()).toMatchObject({ visible: true, type: "alert" });
});
