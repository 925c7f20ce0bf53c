/*
 * Runs the three press handlers against the real stores and storage, with a fake form and a mocked
 * router. Each test presses, answers the question in the modal store if there is one, and then
 * checks the list of games, what was saved and where the router went. `stored` is the game being
 * edited; `newer` is the current one and shows that other games stay untouched. The last group
 * changes the store while a question is open, as another tab would.
 */
import { router } from "expo-router";
import { defaultCounterSettings } from "@/core/constants";
import type { GameFormValues, GameRecord, ValidGameFormValues } from "@/core/records";
import { settingsOf } from "@/core/settingsOf";
import { getAllGames } from "@/core/storage";
import { useStoreCounter, useStoreGames, useStoreModal } from "@/core/stores";
import { makeGame, makePlayer } from "@/core/testing/games";
import { keyValueStore } from "@/platform/keyValueStore";
import { handlePressMG, handlePressNG, handlePressRG } from "./actions";
import { newGameForm, storedGameForm } from "./testing/forms";

// Two separate mocks, because the handlers use `navigate` for the counter and `push` for the
// history.
jest.mock("expo-router", () => ({ router: { navigate: jest.fn(), push: jest.fn() } }));

/** A form that is on screen and valid. */
const formOf = (values: ValidGameFormValues) => ({
  // The awaited promise imitates asynchronous validation: two presses both get past it before
  // either action runs, so only the permit can stop the second.
  handleSubmit: (action: (values: ValidGameFormValues) => void) => async () => {
    await Promise.resolve();
    action(values);
  },
  reset: jest.fn(),
  permit: { current: true },
});

const twoPlayers = settingsOf({
  ...defaultCounterSettings,
  numberOfPlayersValue: 2,
  clockValue: "continuousStopwatch",
});
/**
 * Both players have a turn beyond the starting 0, so there are scores that a change can lose.
 */
const stored = makeGame({
  id: "stored",
  players: [
    makePlayer({ scores: [0, 9] }),
    makePlayer({ uuid: "ben", position: 2, scores: [0, 3], ranking: 2 }),
  ],
  settings: twoPlayers,
});
const newer = makeGame({ id: "newer" });

const games = () => useStoreGames.getState().games;
const alert = () => useStoreModal.getState().propsAlert;
/**
 * Returns the promise unawaited together with the form, so that a test can also look at
 * `form.reset`.
 */
const modify = (edited: Partial<GameFormValues>, origin: "launchButton" | "headerBack") => {
  const form = formOf(storedGameForm(stored, edited));
  return { form, done: handlePressMG(form, stored, origin) };
};
/**
 * Reads the storage and not the store. It is undefined until a handler saves the game, because the
 * setup puts the games into the store only.
 */
const savedGame = (): GameRecord | undefined => getAllGames().find(({ id }) => id === "stored");

// `newer` is made the current game, so a test that finds another one there knows that the launch
// has set it.
beforeEach(() => {
  jest.clearAllMocks();
  keyValueStore.clearAll();
  useStoreModal.getState().closeModal();
  useStoreGames.setState({ games: [newer, stored] });
  useStoreCounter.setState({ currentGame: newer, currentPlayers: newer.players });
});

test("two quick presses start one game", async () => {
  const form = formOf(newGameForm());
  // The first action sets the permit to false and the second returns at once: 2 games and 1 new
  // one make 3. Storage was empty, so it holds just the new game.
  await Promise.all([handlePressNG(form, jest.fn()), handlePressNG(form, jest.fn())]);
  expect(games()).toHaveLength(3);
  expect(getAllGames()).toEqual([games()[0]]);
  expect(useStoreCounter.getState().currentGame).toBe(games()[0]);
  expect(router.navigate).toHaveBeenCalledWith("/counter");
});

test("a game played again leaves the stored one alone", async () => {
  const form = formOf(storedGameForm(stored));
  await Promise.all([handlePressRG(form, stored), handlePressRG(form, stored)]);
  // The new game stands first, so the slice leaves the two old ones, in their old order.
  expect(games().slice(1)).toEqual([newer, stored]);
  expect(form.reset).toHaveBeenCalledTimes(1);
});

test("a launched change is saved in its place and played on", async () => {
  await modify({ gameNameValue: "Tarot" }, "launchButton").done;
  expect(games()).toMatchObject([{ id: "newer" }, { id: "stored", counter: "Tarot" }]);
  expect(savedGame()).toEqual(games()[1]);
  expect(useStoreCounter.getState().currentGame).toBe(games()[1]);
  expect(router.navigate).toHaveBeenCalledWith("/counter");
});

test("scores are lost only after a yes", async () => {
  // This change of name costs scores, unlike "Tarot" above, so the handler stops at the question
  // and the store still holds the very same object.
  await modify({ gameNameValue: "Agricola" }, "launchButton").done;
  expect(alert().title).toBe("Modify the Game?");
  expect(games()[1]).toBe(stored);

  // The yes sets `mayLoseScores` and runs the same step again, which now launches without asking
  // twice.
  alert().onConfirmPress?.();
  expect(games()[1]).toMatchObject({ counter: "Agricola" });
  expect(router.navigate).toHaveBeenCalledTimes(1);
});

test("going back without a change asks nothing and saves nothing", async () => {
  // An unchanged form passes `isSameGame`, so the handler goes to the history before it reaches
  // the question or the reset.
  const { form, done } = modify({}, "headerBack");
  await done;
  expect(router.push).toHaveBeenCalledWith("/history");
  expect(alert().title).toBe("");
  expect(form.reset).not.toHaveBeenCalled();
  expect(savedGame()).toBeUndefined();
});

test.each([
  ["yes", "onConfirmPress", "Tarot"],
  ["no", "onCancelPress", ""],
] as const)("going back with a change: %s", async (_, answer, name) => {
  await modify({ gameNameValue: "Tarot" }, "headerBack").done;
  expect(alert().title).toBe("Save Changes?");
  expect(router.push).not.toHaveBeenCalled();

  // Both answers lead to the history; only the yes replaces the game, so after a no the name is
  // still empty.
  alert()[answer]?.();
  expect(games()[1]).toMatchObject({ counter: name });
  expect(router.push).toHaveBeenCalledWith("/history");
});

describe("while a question is open, another tab", () => {
  const [ada, ben] = stored.players;
  // The same game one turn later: Ada has 5 more points and the duration is 60,000 ms.
  const counted = { ...stored, duration: 60_000, players: [{ ...ada!, scores: [0, 9, 5] }, ben!] };
  // A duration equal to the one the form was filled from counts as not edited: `playedOn` blanks
  // it, so the newer duration can stand.
  const untouched = { durationValue: "0" };

  // The second case drops from two players to one. Ben's scores would go, hence the other
  // question, while Ada's must keep the turn added meanwhile.
  test.each<[string, "launchButton" | "headerBack", Partial<GameFormValues>]>([
    ["Save Changes?", "headerBack", { gameNameValue: "Tarot" }],
    ["Modify the Game?", "launchButton", { numberOfPlayersValue: "1" }],
  ])("%s: its turns stay", async (question, origin, edited) => {
    await modify({ ...untouched, ...edited }, origin).done;
    expect(alert().title).toBe(question);
    // Changed after the question has opened and before the answer. The yes calls `goOn`, which
    // looks the game up again and builds the change on this newer state.
    useStoreGames.setState({ games: [newer, counted] });
    alert().onConfirmPress?.();
    expect([savedGame()?.duration, savedGame()?.players[0]?.scores]).toEqual([60_000, [0, 9, 5]]);
  });

  test("counts what the change would lose: that is asked first", async () => {
    // With only the starting 0 there is nothing to lose, so the first question is merely whether
    // to save.
    const blank = {
      ...stored,
      players: [
        { ...ada!, scores: [0] },
        { ...ben!, scores: [0] },
      ],
    };
    useStoreGames.setState({ games: [newer, blank] });
    await modify({ ...untouched, gameNameValue: "Agricola" }, "headerBack").done;
    useStoreGames.setState({ games: [newer, counted] });
    // By now the game has turns. The yes to saving finds that the change would lose them and opens
    // the second question, so nothing may be saved yet.
    alert().onConfirmPress?.();
    expect(alert().title).toBe("Modify the Game?");
    expect(savedGame()).toBeUndefined();
  });

  test("deletes the game: it stays deleted", async () => {
    await modify({ gameNameValue: "Tarot" }, "headerBack").done;
    useStoreGames.setState({ games: [newer] });
    // `goOn` no longer finds the game and returns before the step, so the yes doesn't bring it
    // back.
    alert().onConfirmPress?.();
    expect(savedGame()).toBeUndefined();
  });
});
