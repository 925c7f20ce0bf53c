/*
 * Checks the two questions the tabs ask of tabRules: which one is lit on a path, and which can't
 * be opened with a given game.
 */
import { findGameByName } from "@/core/catalogue";
import type { GameRecord } from "@/core/records";
import { isActive, isDisabled } from "./tabRules";

/**
 * Fills in only the players' scores and their number, hence the cast; one array is one player.
 */
const gameWith = (...scores: number[][]) =>
  ({ players: scores.map((cells) => ({ scores: cells })), numberOfPlayers: scores.length }) as GameRecord;

// The id at the end of some paths shows that their beginning is what counts.
test.each([
  ["newGame", "/newGame", true],
  ["counter", "/charts", false],
  ["history", "/modifyGame/5d3", true],
  ["history", "/recreateGame/5d3", true],
  ["settings", "/defaultPlayers", true],
  ["settings", "/defaultSettings", true],
  ["settings", "/history", false],
] as const)("the tab %s on %s", (slug, path, active) => {
  expect(isActive(slug, path)).toBe(active);
});

test("counter and charts wait for a game, charts also for its first entry", () => {
  const fresh = gameWith([0], [0]);
  const played = gameWith([0], [0, 12]);
  expect([isDisabled("counter", null), isDisabled("charts", null), isDisabled("history", null)]).toEqual([
    true,
    true,
    false,
  ]);
  expect([isDisabled("counter", fresh), isDisabled("charts", fresh)]).toEqual([false, true]);
  expect(isDisabled("charts", played)).toBe(false);
  expect(isDisabled("charts", played, true)).toBe(true);

  // Counted on cards though it has a sheet: the blank sheet's cells are no turns.
  const blank = findGameByName("Castle Combo")!.scores as number[];
  // Turns follow the blank cells in the same array, so onCards() has none and onCards(5) has one.
  const onCards = (...turns: number[]) => ({ ...gameWith([...blank, ...turns]), counter: "Castle Combo" });
  expect(isDisabled("charts", onCards())).toBe(true);
  expect(isDisabled("charts", onCards(5))).toBe(false);
});
