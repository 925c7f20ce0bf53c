/*
 * Drives the counter store through the delay that turns entered points into a turn, with fake
 * timers moved by hand. The outcome is read from the store, the saved games and the modal store.
 * These are shared by the tests, so they are emptied before each one, and `play` then opens a game
 * with a delay of 3 seconds.
 */
import { defaultCounterSettings } from "@/core/constants";
import type { ScoreCells } from "@/core/records";
import { getAllGames } from "@/core/storage";
import { makeGame, makePlayer } from "@/core/testing/games";
import { keyValueStore } from "@/platform/keyValueStore";
import { useStoreCounter } from "./counter";
import { useStoreModal } from "./modal";

const counter = () => useStoreCounter.getState();
const ada = () => counter().currentPlayers.find(({ uuid }) => uuid === "ada")!;
/**
 * Undefined until the game is first saved, which shows that pending points alone save nothing.
 */
const storedScores = () => getAllGames().find(({ id }) => id === "game")?.players[0]?.scores;

const play = (scores: ScoreCells) =>
  counter().setCurrentGame(
    makeGame({
      players: [makePlayer({ scores }), makePlayer({ uuid: "ben", position: 2 })],
      settings: { ...defaultCounterSettings, delayBeforeAddingPointsValue: 3 },
    }),
  );

beforeEach(() => {
  jest.useFakeTimers();
  keyValueStore.clearAll();
  counter().setCurrentGame(null);
  useStoreModal.getState().closeModal();
});
afterEach(() => jest.useRealTimers());

test("every change starts the delay anew, and its end makes one turn of them all", () => {
  play([10]);
  counter().updatePointsPlayer("ada", 5);
  jest.advanceTimersByTime(2900);
  counter().updatePointsPlayer("ada", -2);
  // 5800 ms after the first change, but only 2900 after the second, so the restarted timer of 3000
  // ms has not fired.
  jest.advanceTimersByTime(2900);
  expect(ada()).toMatchObject({ scores: [10], points: 3 });
  expect(storedScores()).toBeUndefined();

  // Completes 3000 ms since the second change: 5 - 2 = 3 becomes a single cell, 10 + 3 = 13.
  jest.advanceTimersByTime(100);
  expect(ada()).toMatchObject({ scores: [10, 13], points: 0 });
  expect(storedScores()).toEqual([10, 13]);
  expect(counter().enteringPlayers).toEqual([]);
});

test("points taken back stay on display to the end of the delay and make no turn", () => {
  play([10]);
  counter().updatePointsPlayer("ada", 1);
  counter().updatePointsPlayer("ada", -1);
  expect(counter().enteringPlayers).toEqual(["ada"]);
  jest.advanceTimersByTime(3000);
  expect(counter().enteringPlayers).toEqual([]);
  expect(ada().scores).toEqual([10]);
});

test("another game first adds what was still pending in this one", () => {
  play([10]);
  counter().updatePointsPlayer("ada", 5);
  counter().setCurrentGame(makeGame({ id: "other" }));
  expect(storedScores()).toEqual([10, 15]);
  // The other game also has a player "ada", so points carried over to her would show here.
  jest.advanceTimersByTime(3000);
  expect(ada().scores).toEqual([0]);
});

// The limits themselves can still be reached: 99990 + 9 = 99999 is accepted, 99990 + 10 = 100000
// is refused.
test.each<[number, number, ScoreCells, string]>([
  [99990, 9, [99990, 99999], ""],
  [99990, 10, [99990], "99,999"],
  [-99990, -9, [-99990, -99999], ""],
  [-99990, -10, [-99990], "-99,999"],
])("a score of %p with %p more becomes %j", (score, points, scores, limit) => {
  play([score]);
  // With a help modal already open, accepted points must leave it alone and refused ones must
  // replace it with the alert.
  useStoreModal.getState().openModalHelp({ title: "Dice", text: "" });
  counter().updatePointsPlayer("ada", points);
  jest.advanceTimersByTime(3000);
  expect(ada()).toMatchObject({ scores, points: 0 });
  const { type, propsAlert } = useStoreModal.getState();
  expect(type).toBe(limit ? "alert" : "help");
  if (limit) expect(propsAlert.subtitle).toContain(limit);
});
