/*
 * Runs the deletion of chosen games against the real stores and storage, from the taps through the
 * confirmed alert to the toast. A deletion has to reach storage, the list of games, the history
 * and the current game together, so the main test compares them with one expected list.
 */
import { addStoredGames, getAllGames } from "@/core/storage";
import {
  useStoreCounter,
  useStoreGames,
  useStoreHistoryGames,
  useStoreModal,
  useStoreToast,
} from "@/core/stores";
import { makeGame, makePlayer } from "@/core/testing/games";
import { keyValueStore } from "@/platform/keyValueStore";
import {
  endSelection,
  handlePressDeleteGames,
  startSelection,
  toggleGame,
  useStoreSelection,
} from "./selection";

jest.mock("@/platform/files");
jest.useFakeTimers();

/**
 * Dated January 9, 8 and 7, so the array is already ordered from newest to oldest.
 */
const games = ["newest", "middle", "oldest"].map((id, index) =>
  makeGame({
    id,
    updatedAt: new Date(2025, 0, 9 - index).toUTCString(),
    players: [makePlayer({ uuid: `player of ${id}` })],
  }),
);
const idsOf = (list: { id: string }[]) => list.map(({ id }) => id);

// The stores outlive a test, so they are filled anew. endSelection comes before startSelection
// because starting alone would keep the ids chosen by the previous test.
beforeEach(() => {
  keyValueStore.clearAll();
  useStoreCounter.getState().setCurrentGame(null);
  addStoredGames(games);
  useStoreGames.getState().setGames(games);
  useStoreHistoryGames.getState().setHistoryGames(games);
  endSelection();
  startSelection();
});

/**
 * The press merely opens the alert; the deletion happens in its onConfirmPress, called here in
 * place of the user.
 */
const deleteChosen = (...ids: string[]) => {
  ids.forEach(toggleGame);
  handlePressDeleteGames();
  const { title, onConfirmPress } = useStoreModal.getState().propsAlert;
  onConfirmPress?.();
  return title;
};

test.each([
  { current: "middle", chosen: ["oldest"], left: ["newest", "middle"], toast: "Game deleted" },
  { current: "newest", chosen: ["oldest", "newest"], left: ["middle"], toast: "2 games deleted" },
  { current: "newest", chosen: ["newest", "middle", "oldest"], left: [], toast: "3 games deleted" },
])("deleting $chosen makes the newest of $left current", ({ current, chosen, left, toast }) => {
  useStoreCounter.getState().setCurrentGame(games.find(({ id }) => id === current) ?? null);
  deleteChosen(...chosen);

  expect(idsOf(getAllGames())).toEqual(left);
  expect(idsOf(useStoreGames.getState().games)).toEqual(left);
  expect(idsOf(useStoreHistoryGames.getState().historyGames)).toEqual(left);
  const { currentGame, currentPlayers } = useStoreCounter.getState();
  // With no game left, left[0] is undefined, and so is the id of a null current game.
  expect(currentGame?.id).toBe(left[0]);
  expect(currentPlayers.map(({ uuid }) => uuid)).toEqual(left.slice(0, 1).map((id) => `player of ${id}`));
  expect(useStoreToast.getState().props.text).toBe(toast);
  expect(useStoreSelection.getState().selectMode).toBe(false);
  expect(useStoreGames.getState().selectedGamesId).toEqual([]);
});

// Four taps: "middle" goes in with the second and out with the fourth, and the others keep the
// order of tapping.
test("a game tapped again is no longer chosen", () => {
  ["newest", "middle", "oldest", "middle"].forEach(toggleGame);
  expect(useStoreGames.getState().selectedGamesId).toEqual(["newest", "oldest"]);
});

// The points are changed just before the deletion, with timers faked, so a write still waiting
// must not store the game again.
test("points still pending don't bring a deleted game back", () => {
  useStoreCounter.getState().setCurrentGame(games[0] ?? null);
  useStoreCounter.getState().updatePointsPlayer("player of newest", 5);
  expect(deleteChosen("newest")).toBe("Delete the Selected Game?");
  expect(idsOf(getAllGames())).toEqual(["middle", "oldest"]);
});
