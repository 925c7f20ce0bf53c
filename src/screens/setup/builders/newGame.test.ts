/*
 * Checks the games that come from submitting the form for a new game and the one for playing a
 * stored game again. Form values go in with a few edits, and the returned record is examined for
 * seats, names, cells, clocks and settings. No storage takes part.
 */
import { defaultCounterSettings, tutorialGame } from "@/core/constants";
import { makeGame, makePlayer } from "@/core/testing/games";
import { newGameForm, storedGameForm } from "../testing/forms";
import { onSubmitNG, onSubmitRG } from "./newGame";

// The real Node function is loaded inside the factory because Jest hoists `jest.mock` above the
// imports.
jest.mock("@/platform/uuid", () => ({ randomUuid: jest.requireActual("node:crypto").randomUUID }));

// Gives `Math.random` back after the test that fixes it, so later draws are not bound to 0.5.
afterEach(() => jest.restoreAllMocks());

test("an untouched form starts four numbered players at the initial score", () => {
  const game = onSubmitNG(newGameForm({ randomFirstPlayerValue: false }));
  expect(game).toMatchObject({ counter: "", duration: 0, status: true, numberOfPlayers: 4 });
  expect(game.players.map(({ name, position, scores }) => [name, position, scores])).toEqual([
    ["Player 1", 1, [0]],
    ["Player 2", 2, [0]],
    ["Player 3", 3, [0]],
    ["Player 4", 4, [0]],
  ]);
  // One id for the game and four for its players: five different values, so none is used twice.
  expect(new Set([game.id, ...game.players.map(({ uuid }) => uuid)]).size).toBe(5);
});

test("a random first player turns the seats but keeps the order around the table", () => {
  // With 0.5 and five players the offset is floor(2.5) = 2. Row 1 gets seat 3, row 2 seat 4, row 3
  // seat 5, row 4 seat 1 and row 5 seat 2, so sorting by seat gives 4, 5, 1, 2, 3.
  jest.spyOn(Math, "random").mockReturnValue(0.5);
  const game = onSubmitNG(newGameForm({ numberOfPlayersValue: "5" }), true);
  expect(game.players.map(({ name }) => name)).toEqual([4, 5, 1, 2, 3].map((row) => `Player ${row}`));
  // The mark goes by the form's row and is set before sorting, so it stays with Player 1 in seat
  // 3.
  expect(game.players.find(({ isLastActivePlayer }) => isLastActivePlayer)?.name).toBe("Player 1");
});

test("a catalogue game brings its name, its cells and its number of players", () => {
  // The name is found whatever its capitals, and the five players asked for are cut to the two
  // that the game allows.
  const game = onSubmitNG(newGameForm({ gameNameValue: "7 WONDERS duel", numberOfPlayersValue: "5" }));
  expect(game.counter).toBe("7 Wonders Duel");
  expect(game.settings).toMatchObject({ gameNameValue: game.counter, numberOfPlayersValue: 2 });
  expect(game.players).toHaveLength(2);
  expect(game.players[0]!.scores.length).toBeGreaterThan(1);
  // Each player needs an array of their own; with a shared one, writing a cell for one player
  // would change the other's as well.
  expect(game.players[0]!.scores).not.toBe(game.players[1]!.scores);
});

test("somebody who plays alone has neither a ranking nor a last active player", () => {
  const { settings } = onSubmitNG(newGameForm({ numberOfPlayersValue: "1" }));
  expect(settings).toMatchObject({ showRankingValue: false, lastActivePlayerIndicatorValue: false });
});

// Stopwatches count up from 0, countdowns start at their full length from the settings.
test.each([
  ["instantStopwatch", 0],
  ["instantTimer", 60],
  ["continuousTimer", 600],
] as const)("with the clock %s everybody starts at %i seconds", (clockValue, time) => {
  expect(onSubmitNG(newGameForm({ clockValue })).players[3]).toMatchObject({ time });
});

test("the tutorial's game is one that a form could have given", () => {
  const game = onSubmitNG(tutorialGame, true);
  expect(
    game.players.map(({ name, color, isLastActivePlayer }) => [name, color, isLastActivePlayer]),
  ).toEqual([
    ["Player 1", "teal", true],
    ["Player 2", "orange", false],
  ]);
  // The saved settings have exactly the keys of the defaults: form-only values such as the players
  // must not slip in, and no setting may be missing.
  expect(Object.keys(game.settings).sort()).toEqual(Object.keys(defaultCounterSettings).sort());
});

test("a game played again keeps names, colours and settings, and starts everything else anew", () => {
  const players = [
    makePlayer({ uuid: "ada", name: "Ada", scores: [0, 9], cardOrientation: "180deg", time: 40, ranking: 1 }),
    makePlayer({ uuid: "ben", name: "Ben", scores: [0, 3], color: "blue", position: 2, ranking: 2 }),
  ];
  // Without a draw the players stay in their seats, which is why Ada's card may keep its 180deg
  // below.
  const settings = { ...defaultCounterSettings, numberOfPlayersValue: 2, randomFirstPlayerValue: false };
  const old = makeGame({ counter: "Tarot", players, settings: { ...settings, gameNameValue: "Tarot" } });

  // Typing 3 over the stored 2 adds a row without a player, which gets its name from its place.
  const game = onSubmitRG(storedGameForm(old, { numberOfPlayersValue: "3" }), old);
  expect(game).toMatchObject({ counter: "Tarot", duration: 0, status: true });
  expect(game.id).not.toBe(old.id);
  expect(game.players).toMatchObject([
    { name: "Ada", color: "red", scores: [0], ranking: 1, time: 0, cardOrientation: "180deg" },
    { name: "Ben", color: "blue", scores: [0], ranking: 1, cardOrientation: "0deg" },
    { name: "Player 3", color: "yellow", scores: [0] },
  ]);
  expect(game.players.map(({ uuid }) => uuid)).not.toContain("ada");
});
