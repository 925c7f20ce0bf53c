/*
 * Drives the tutorial and the chart tour through their press handlers and reads the results from
 * the stores and the storage. Whether the tutorial runs is decided in a layout effect, so those
 * tests draw a tiny component that passes the hook's answer out. The module remembers the
 * tutorial's game between tests, which is why the games have ids of their own.
 */
import { createElement } from "react";
import { act, create, type ReactTestRenderer } from "react-test-renderer";
import { defaultGlobalSettings } from "@/core/constants";
import type { GameRecord } from "@/core/records";
import { getGlobalSettings } from "@/core/storage";
import {
  useStoreCounter,
  useStoreGlobalSettings,
  useStoreModal,
  useStoreModalBottom,
  useStoreTooltipsCharts,
  useStoreTutorial,
} from "@/core/stores";
import { makeGame, makePlayer } from "@/core/testing/games";
import {
  handlePressExitTutorial,
  handlePressNextTooltipCharts,
  handlePressNextTooltipTutorial,
  handlePressPrevTooltipTutorial,
  useTutorial,
} from "./tutorial";

const step = () => useStoreTutorial.getState().index;

beforeEach(() => {
  useStoreGlobalSettings.getState().setGlobalSettings(defaultGlobalSettings);
  useStoreTutorial.getState().setIndex(0);
  // Opened here so that the tutorial's end has something to close.
  useStoreModalBottom.getState().setShowBottomModal(true);
});

test("the tutorial goes forward and back and ends after its last step", () => {
  handlePressPrevTooltipTutorial();
  expect(step()).toBe(0);
  // There are 18 steps: 17 presses lead from index 0 to 17, and only a press on 17 itself ends the
  // tutorial.
  for (let press = 0; press < 17; press++) handlePressNextTooltipTutorial();
  expect(step()).toBe(17);
  handlePressPrevTooltipTutorial();
  handlePressNextTooltipTutorial();
  expect(useStoreModalBottom.getState().visible).toBe(true);

  handlePressNextTooltipTutorial();
  expect(step()).toBe(0);
  expect(useStoreModalBottom.getState().visible).toBe(false);
  expect(getGlobalSettings()).toEqual({ ...defaultGlobalSettings, tutorial: false });
});

/**
 * Written at each drawing, so after a run it holds the answer of the last one.
 */
let runs = false;
const Cards = () => {
  runs = useTutorial();
  return null;
};

/** Draws the cards of a game and tells whether they carry the tutorial. */
async function runsOn(game: GameRecord) {
  // The game must be in the store before the cards are drawn, because the effect reads it from
  // there.
  useStoreCounter.setState({ currentGame: game, currentPlayers: game.players });
  let cards: ReactTestRenderer | undefined;
  // The first drawing of a new game still says false; the effect then stores its id, and act waits
  // for the second drawing.
  await act(async () => {
    cards = create(createElement(Cards));
  });
  // Unmounting makes the next run mount afresh, as when a game is opened again.
  await act(async () => cards?.unmount());
  return runs;
}

const played = [makePlayer({ scores: [0, 5] })];

test.each([
  { what: "a new game", game: makeGame({ id: "new" }), runs: true },
  { what: "a game that has run", game: makeGame({ id: "paused", duration: 1 }), runs: false },
  {
    what: "an imported game without a duration",
    game: makeGame({ id: "imported", players: played }),
    runs: false,
  },
])("on $what the tutorial runs: $runs", async ({ game, runs }) => {
  expect(await runsOn(game)).toBe(runs);
});

test("the tutorial's end resets the game on which it ran and no other", async () => {
  const carrier = makeGame({ id: "carrier" });
  const other = makeGame({ id: "other", players: played });
  const end = () => {
    handlePressExitTutorial();
    // The exit only opens the alert, so the confirmation is pressed by hand.
    useStoreModal.getState().propsAlert.onConfirmPress?.();
    return useStoreCounter.getState().currentPlayers[0]?.scores;
  };

  await runsOn(carrier);
  useStoreCounter.getState().updateGame("ada", 7);
  // Left and opened again in the middle of the tutorial, it goes on.
  expect(await runsOn(other)).toBe(false);
  // Time and turns would rule out a new game, but this id is already remembered, so the tutorial
  // goes on.
  expect(await runsOn({ ...carrier, duration: 9, players: played })).toBe(true);
  expect(end()).toEqual([0]);

  // The first end switched the tutorial off; without this no further game would become its
  // carrier.
  useStoreGlobalSettings.getState().setGlobalSettings(defaultGlobalSettings);
  await runsOn(makeGame({ id: "next" }));
  await runsOn(other);
  // The remembered game is "next" while "other" is open, so the scores stay.
  expect(end()).toEqual([0, 5]);
});

test("leaving the tutorial asks first", () => {
  useStoreTutorial.getState().setIndex(5);
  handlePressExitTutorial();
  expect(step()).toBe(5);
  useStoreModal.getState().propsAlert.onConfirmPress?.();
  expect(step()).toBe(0);
  expect(useStoreGlobalSettings.getState().globalSettings.tutorial).toBe(false);
});

test("the tour of the charts ends after its third step and leaves that of the history alone", () => {
  // Two presses lead to index 2, the third ends the tour.
  for (let press = 0; press < 3; press++) handlePressNextTooltipCharts();
  expect(useStoreTooltipsCharts.getState().index).toBe(0);
  expect(getGlobalSettings()?.tooltips).toEqual({ ...defaultGlobalSettings.tooltips, charts: false });
});
