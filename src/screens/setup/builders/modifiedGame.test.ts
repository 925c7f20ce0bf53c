/*
 * Checks how a stored game takes over the changes of its form: who keeps cells, clock and
 * identity, how the ranking follows, and when a change counts as losing scores. `play` builds the
 * stored game, and `modify` or `launch` turns it into form values with a few edits and submits
 * them. The results are then judged directly or through `isSameGame` and `losesScores`. Time is
 * frozen, so a timestamp shows whether it was kept or set anew.
 */
import { findGameByName } from "@/core/catalogue";
import { defaultCounterSettings } from "@/core/constants";
import type { CounterSettings, GameFormValues, GameRecord, ScoreCell, ScoreCells } from "@/core/records";
import { settingsOf } from "@/core/settingsOf";
import { makeGame, makePlayer } from "@/core/testing/games";
import { storedGameForm } from "../testing/forms";
import { isSameGame, losesScores, onSubmitMG } from "./modifiedGame";

/**
 * Lies before `now`, so that a kept start time can be told from one set on submit.
 */
const started = Date.parse("2024-12-30T10:00:00Z");
const now = Date.parse("2025-01-01T08:00:00Z");

// Pins `Date.now()`, which the submit writes into `isStatusTimestamp` when a running game has to
// count from the present.
beforeEach(() => jest.useFakeTimers({ now }));
afterEach(() => jest.useRealTimers());

/** Ada leads Ben. */
const play = (name: string, cells: ScoreCells[], settings: Partial<CounterSettings> = {}, game = {}) =>
  makeGame({
    counter: name,
    duration: 90_500,
    isStatusTimestamp: started,
    players: cells.map((scores, index) =>
      makePlayer({ uuid: `${index}`, position: index + 1, scores, ranking: index + 1, time: 40 }),
    ),
    settings: settingsOf({
      ...defaultCounterSettings,
      gameNameValue: name,
      numberOfPlayersValue: cells.length,
      clockValue: "continuousStopwatch",
      ...settings,
    }),
    ...game,
  });

/**
 * Leaving by the header keeps the stored status; only `launch` forces the game to run.
 */
const modify = (game: GameRecord, edited: Partial<GameFormValues> = {}, origin = "headerBack" as const) =>
  onSubmitMG(storedGameForm(game, edited), game, origin);

const launch = (game: GameRecord, edited: Partial<GameFormValues> = {}) =>
  onSubmitMG(storedGameForm(game, edited), game, "launchButton");

test("an untouched form gives the stored game back", () => {
  const game = play("Tarot", [
    [0, 9],
    [0, 3],
  ]);
  // The typed "90500" becomes the number 90500, equal to the stored duration, so the running game
  // also keeps its start time.
  expect(isSameGame(game, modify(game, { durationValue: "90500" }))).toBe(true);
  expect(isSameGame(game, modify(game, { showRankingValue: false }))).toBe(false);
  // Players are compared index by index, so the same people in other seats make another game.
  expect(
    isSameGame(game, modify(game, { players: storedGameForm(game).players.toReversed() as never })),
  ).toBe(false);
});

test("players who leave or join change what the others score against them", () => {
  const name = "Five Tribes: The Djinns of Naqala";
  // Cell 8 holds the number of viziers, cells 1 and 18 the points that follow from it. The numbers
  // add 10 for each player with fewer: among three, 4 viziers give 4 + 2 × 10 = 24, 3 give 13 and
  // 1 gives 1.
  const viziers = (number: number, points: number) =>
    Object.assign([...findGameByName(name)!.scores], { 1: points, 8: number, 18: points });
  const game = play(name, [viziers(4, 24), viziers(3, 13), viziers(1, 1)]);
  // Without the third player each of the others has one rival less to beat: 24 drops to 14 and 13
  // to 3.
  const two = modify(game, { numberOfPlayersValue: "2" });
  expect(two.players.map(({ scores }) => [scores[1], scores[18]])).toEqual([
    [14, 14],
    [3, 3],
  ]);
  // The newcomer has no viziers and so is beaten by all three, which adds 10 to each: 34, 23 and
  // 11.
  const four = modify(game, { numberOfPlayersValue: "4" });
  expect(four.players.map(({ scores }) => scores[18])).toEqual([34, 23, 11, 0]);
  // The points in cell 18 changed, but they are calculated and not entered, so nothing counts as
  // lost.
  expect(losesScores(game, four)).toBe(false);
});

test("who has claimed a supremacy stays first, whatever the points", () => {
  const duel = (cells: Record<number, ScoreCell>) =>
    Object.assign([...findGameByName("7 Wonders Duel")!.scores], cells);
  // The second player's 0 in cell 9 counts as a claim and beats 60 points; the first player's cell
  // 9 stays as the catalogue gives it.
  const game = play("7 Wonders Duel", [duel({ 0: 60, 8: 60 }), duel({ 9: 0 })]);
  expect(modify(game).players.map(({ ranking }) => ranking)).toEqual([2, 1]);
});

test("a player who joins plays with the cards that were dealt to all", () => {
  // Cell 60 is shared: on submit its value is copied from the first stored player to everyone, so
  // the third player gets the 7 too.
  const dealt = Object.assign([...findGameByName("Skull King")!.scores], { 60: 7 });
  const game = play("Skull King", [dealt, dealt]);
  expect(modify(game, { numberOfPlayersValue: "3" }).players[2]?.scores).toEqual(dealt);
  // The player who leaves had nothing but the shared cell filled in, and that stays with the one
  // who remains.
  expect(losesScores(game, modify(game, { numberOfPlayersValue: "1" }))).toBe(false);
});

test("seats follow the rows; cells and identity travel with their player", () => {
  const game = play("", [
    [0, 9],
    [0, 3],
  ]);
  const [ada, ben, ...rest] = storedGameForm(game).players;
  const players = [ben, ada, ...rest] as GameFormValues["players"];
  // The totals are 9, 3 and 5, so the newcomer's initial score of 5 puts them second, between Ada
  // and Ben. Their name comes from the row number because nothing was typed.
  expect(modify(game, { players, numberOfPlayersValue: "3", scoreInitialValue: "5" }).players).toMatchObject([
    { uuid: "1", position: 1, scores: [0, 3], ranking: 3 },
    { uuid: "0", position: 2, scores: [0, 9], ranking: 1 },
    { position: 3, scores: [5], ranking: 2, name: "Player 3" },
  ]);
});

/** A sheet with one entry, and the total that follows from it. */
const sheetOfGame = (name: string, entry: ScoreCell): ScoreCells => {
  const { scores, totalCell } = findGameByName(name)!;
  // Keeps entry and total in step: 7 gives a total of 7, while a blank entry gives 0.
  return Object.assign([...scores], { 0: entry, [totalCell]: entry || 0 });
};
const sheet = sheetOfGame("Abyss", 7);
const blank = sheetOfGame("Abyss", "");

// Each row gives the stored name, the cells of all three players, the edits and whether scores are
// lost. On cards the single [0] is the starting cell, so only a second cell counts as a turn; on a
// sheet an entered cell counts. The count "2," is read as 2, so the third player's turns are lost
// even though the text is not a plain number.
test.each<[string, string, ScoreCells, Partial<GameFormValues>, boolean]>([
  ["a new name of one's own", "", [0, 9], { gameNameValue: "Tarot" }, false],
  ["a catalogue name", "", [0, 9], { gameNameValue: "Abyss" }, true],
  ["a catalogue name before the first turn", "", [0], { gameNameValue: "Abyss" }, false],
  ["the same catalogue game", "Abyss", sheet, { gameNameValue: "abyss" }, false],
  ["another catalogue game", "Abyss", sheet, { gameNameValue: "Caverna" }, true],
  ["another catalogue game before the first entry", "Abyss", blank, { gameNameValue: "Caverna" }, false],
  ["a player less", "", [0, 9], { numberOfPlayersValue: "2" }, true],
  ["a player less before the first turn", "", [0], { numberOfPlayersValue: "2" }, false],
  ["a player less on a sheet", "Abyss", sheet, { numberOfPlayersValue: "2" }, true],
  ["a player less on a blank sheet", "Abyss", blank, { numberOfPlayersValue: "2" }, false],
  ["a count that the schema reads but no row list shows", "", [0, 9], { numberOfPlayersValue: "2," }, true],
  ["a player more", "", [0, 9], { numberOfPlayersValue: "4" }, false],
])("%s: scores are lost or not", (_, name, cells, edited, isLost) => {
  const game = play(name, [cells, cells, cells]);
  const changed = modify(game, edited);
  expect(losesScores(game, changed)).toBe(isLost);
  // Cells are compared only where the name stays. A move from a blank Abyss sheet to Caverna loses
  // nothing, yet rightly brings other cells.
  if (!isLost && cells.length > 1 && changed.counter === name)
    expect(changed.players[0]!.scores).toEqual(cells);
});

test("a published game counted on cards stays on them, with all who play", () => {
  const game = play("7 Wonders Duel", [
    [0, 9],
    [0, 3],
    [0, 5],
  ]);
  // The cells are turns and not a sheet, so the catalogue's limit of two players does not apply
  // and a fourth may join, starting at 6. Totals of 9, 3, 5 and 6 rank 1, 4, 3 and 2.
  const changed = modify(game, { numberOfPlayersValue: "4", scoreInitialValue: "6" });
  expect(changed.players.map(({ scores }) => scores)).toEqual([[0, 9], [0, 3], [0, 5], [6]]);
  expect(changed.players.map(({ ranking }) => ranking)).toEqual([1, 4, 3, 2]);
});

// The time since `isStatusTimestamp` is not yet part of a running game's duration. The old start
// must therefore stay while the duration is unchanged, and move to now when another duration
// replaces it or a paused game resumes.
test.each<[string, Partial<GameRecord>, string, Partial<GameRecord>]>([
  ["a running game runs on", {}, "90500", { duration: 90_500, isStatusTimestamp: started }],
  ["a duration of its own counts from now", {}, "60000", { duration: 60_000, isStatusTimestamp: now }],
  ["a paused game starts now", { status: false }, "90500", { duration: 90_500, isStatusTimestamp: now }],
  ["a duration not yet filled in is kept", {}, "", { duration: 90_500, isStatusTimestamp: started }],
])("launched: %s", (_, stored, durationValue, expected) => {
  const game = play("", [[0], [0]], {}, stored);
  expect(launch(game, { durationValue })).toMatchObject({ ...expected, status: true });
});

// A paused game keeps its old timestamp, since it is set only when the game is running after the
// submit.
test.each([
  ["of a running game counts from now", true, now],
  ["of a paused game waits", false, started],
])("saved without a launch, a duration of its own %s", (_, status, isStatusTimestamp) => {
  const changed = modify(play("", [[0], [0]], {}, { status }), { durationValue: "60000" });
  expect(changed).toMatchObject({ status, duration: 60_000, isStatusTimestamp });
});

// A player's 40 seconds survive only on the same continuous clock and, for a countdown, with the
// same length. Otherwise the time restarts at what the new clock begins with: 0 for the stopwatch,
// 300 for the shorter countdown.
test.each<[string, Partial<CounterSettings>, Partial<GameFormValues>, number]>([
  ["the same stopwatch", {}, {}, 40],
  ["another stopwatch", {}, { clockValue: "instantStopwatch" }, 0],
  ["the same countdown", { clockValue: "continuousTimer" }, {}, 40],
  ["a shorter countdown", { clockValue: "continuousTimer" }, { continuousTimerValue: "300" }, 300],
])("clocks with %s", (_, settings, edited, time) => {
  expect(modify(play("", [[0], [0]], settings), edited).players[1]).toMatchObject({ time });
});
