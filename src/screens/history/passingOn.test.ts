/*
 * Sends games out through the export or the QR code text and back in through the import or
 * processData, then compares what arrives with what left. Only the file platform is mocked; the
 * stores and the key-value storage are the app's own and are shared by the tests, so they are
 * emptied before each one. Random games cover the unusual but valid cases, a table covers single
 * faults, and the last test damages texts at random.
 */
import { readFileSync } from "node:fs";
import { join } from "node:path";
import { dbGames, findGameByName } from "@/core/catalogue";
import { defaultCounterSettings, defaultGlobalSettings, limits, playersColors } from "@/core/constants";
import type { GameRecord } from "@/core/records";
import { addGlobalSettings, addStoredGame, getAllGames, getAllKeys, getGlobalSettings } from "@/core/storage";
import { useStoreCounter, useStoreGames, useStoreModal } from "@/core/stores";
import { makeGame, makePlayer } from "@/core/testing/games";
import * as files from "@/platform/files";
import { keyValueStore } from "@/platform/keyValueStore";
import { randomUuid } from "@/platform/uuid";
import { enterCell } from "@/scoresheet/rules";
import { processData, stringQrCode } from "./compact";
import { exportGames, importFile } from "./files";
import { fileName } from "./files/exportGames";
import { inRange } from "./gameSchema";

jest.mock("@/platform/files");
/**
 * The mocked functions have no answer of their own, so the helpers below set one before each use.
 */
const { pickTextFile, shareTextFile } = jest.mocked(files);

/** The same numbers in every run. */
const seeded = (seed: number) => () => {
  // The seed lives in the closure and moves on with each call: 5 becomes 1222621274, which returns
  // about 0.569. Results are at least 0 and below 1, as with Math.random.
  seed = (seed * 1103515245 + 12345) % 2 ** 31;
  return seed / 2 ** 31;
};

/**
 * One generator serves the whole run, so an added draw, or a test run alone, changes the games
 * that come after it.
 */
const random = seeded(5);
/**
 * Both ends can come up: a draw of 0.569 for 1 to 12 gives 1 + 6 = 7.
 */
const between = (min: number, max: number) => min + Math.floor(random() * (max - min + 1));
const pick = <Item>(items: readonly Item[]) => items[between(0, items.length - 1)] as Item;

/** A game as an evening, a forgotten phone and an edited date can leave it. */
const playedGame = (): GameRecord => {
  const numberOfPlayers = between(1, 12);
  // turnsMax is the longest game that the schema accepts on top of the starting cells.
  const turns = pick([0, 1, 30, limits.turnsMax]);
  const gameNameValue = pick(["", "Skat", "Łódź 🎲", "Agricola"]);
  // A name that the catalogue doesn't know starts with a single cell of 0.
  const start = findGameByName(gameNameValue)?.scores ?? [0];
  return makeGame({
    id: randomUuid(),
    counter: gameNameValue,
    createdAt: pick(["Mon, 30 Dec 2024 10:00:00 GMT", "Wed, 01 Jan 2025 10:00:00 GMT"]),
    updatedAt: pick(["Mon, 30 Dec 2024 10:00:00 GMT", "2024-12-31T09:00:00.000Z"]),
    duration: pick([0, 61_000, limits.durationMax + 1, 3_000_000_000]),
    status: random() < 0.5,
    isStatusTimestamp: between(0, 1_800_000_000_000),
    players: Array.from({ length: numberOfPlayers }, (_, seat) =>
      makePlayer({
        uuid: randomUuid(),
        position: seat + 1,
        ranking: between(1, numberOfPlayers),
        color: pick(playersColors),
        scores: [
          ...start,
          ...Array.from({ length: turns }, () => pick([0, "" as const, limits.scoreMin, limits.scoreMax])),
        ],
        time: between(-100, 100),
        points: pick([0, 5]),
        cardOrientation: pick(["0deg", "180deg"]),
        isLastActivePlayer: seat === 0,
      }),
    ),
    settings: {
      ...defaultCounterSettings,
      gameNameValue,
      numberOfPlayersValue: numberOfPlayers,
      dice1Value: "♥️ ♠️",
    },
  });
};

const exported = async (games: GameRecord[]) => {
  shareTextFile.mockResolvedValue("shared");
  await exportGames(games);
  // The second argument is the text of the file. If nothing has been shared, the result is empty.
  return shareTextFile.mock.lastCall?.[1] ?? "";
};

const importText = async (text: string) => {
  pickTextFile.mockResolvedValue({ text });
  await importFile();
  // Success and refusal both end in an alert, so its subtitle tells which of them happened.
  return useStoreModal.getState().propsAlert.subtitle;
};

/**
 * Sorts a copy, so that lists can be compared whatever order the storage returns and the caller's
 * list stays as it is.
 */
const byId = (games: GameRecord[]) => [...games].sort((a, b) => a.id.localeCompare(b.id));

beforeEach(() => {
  keyValueStore.clearAll();
  useStoreCounter.getState().setCurrentGame(null);
  useStoreGames.getState().setGames([]);
  // Without this, the test that expects no sharing would see the calls of earlier tests.
  shareTextFile.mockClear();
});

test("every game that play can leave comes back from its file", async () => {
  const games = Array.from({ length: 100 }, playedGame);
  const text = await exported(games);
  expect(await importText(text)).toBe("The games have been imported.");
  // The file holds the games as inRange leaves them, so the comparison needs the same step: a time
  // of -100 is expected as 0.
  expect(byId(getAllGames())).toEqual(byId(games.map(inRange)));
  // No game was open before, and the import opens the first stored one.
  expect(useStoreCounter.getState().currentGame).toEqual(getAllGames()[0]);
});

// Unlike a file, a code keeps negative times, long durations and dates in the wrong order, so
// inRange has no part here.
test("every game that play can leave comes back from its code", () => {
  // A code brings every date back as UTC text, even one that left in ISO form.
  const inSeconds = (date: string) => new Date(date).toUTCString();
  for (const game of Array.from({ length: 100 }, playedGame)) {
    expect(processData(stringQrCode(game))).toEqual([
      {
        ...game,
        createdAt: inSeconds(game.createdAt),
        updatedAt: inSeconds(game.updatedAt),
        players: game.players.map((player) => ({
          ...player,
          cardOrientation: "0deg",
          points: 0,
          isLastActivePlayer: false,
        })),
      },
    ]);
  }
});

test("the files and codes that players keep stay readable", async () => {
  // These samples stand for what players already hold, so they must not be regenerated when the
  // format grows. The file and the code describe the same games.
  const kept = (name: string) => readFileSync(join(__dirname, "testing", name), "utf8");
  const games = JSON.parse(kept("game.json"));
  expect(await importText(kept("game.json"))).toBe("The games have been imported.");
  // toMatchObject allows further fields on the stored games, but each field of the sample must be
  // there unchanged.
  expect(getAllGames()).toMatchObject(games);
  expect(processData(kept("gameCode.txt"))).toMatchObject(games);
});

test("a score sheet of every published game comes back from its file and its code", async () => {
  const games = dbGames
    .filter(({ available }) => available)
    .map(({ slug, name, scores }) => {
      // The cells are copied, so that entering points can't reach the catalogue's own list.
      const player = makePlayer({ uuid: randomUuid(), scores: [...scores] });
      const settings = { ...defaultCounterSettings, gameNameValue: name.en, numberOfPlayersValue: 1 };
      const blank = makeGame({ id: randomUuid(), counter: name.en, players: [player], settings });
      useStoreCounter.getState().setCurrentGame(blank);
      // Goes through the rules of the score sheet for each cell, with a value that is both
      // negative and a fraction.
      for (const index of scores.keys()) enterCell(slug, player.uuid, -1.5, index);
      // Read from the store again, because blank is only the game before the entries.
      return useStoreCounter.getState().currentGame!;
    });
  const text = await exported(games);
  // Empties the storage, so that the games found afterwards can only come from the text.
  keyValueStore.clearAll();
  await importText(text);
  expect(byId(getAllGames())).toEqual(byId(games));
  expect(games.map((game) => processData(stringQrCode(game))[0]?.players)).toEqual(
    games.map(({ players }) => players),
  );
});

test("a collection that the import would refuse is not written", async () => {
  const games = Array.from({ length: 500 }, () => ({ ...playedGame(), id: randomUuid() }));
  // Listing the 500 games three times gives 1500, enough to pass the limit of 2,000,000 characters
  // without making more.
  await exported(games.concat(games, games));
  expect(shareTextFile).not.toHaveBeenCalled();
  expect(useStoreModal.getState().propsAlert.subtitle).toBe("The file is too large (larger than 2 MB).");
});

test("a file is named by its only game's last change or by the number of games", () => {
  // Built from local parts, with 2 for March, so the expected name is the same in every time zone.
  const game = makeGame({ updatedAt: new Date(2026, 2, 7, 9, 5).toUTCString() });
  expect(fileName([game])).toBe("Pentarvo_2026-03-07_09-05.json");
  expect(fileName([game, game, game])).toBe("Pentarvo_3 games.json");
});

/**
 * Starts from a game that a file may hold, so that in the table below only the planted fault can
 * cause a refusal.
 */
const sound = () => inRange(playedGame());
const withSettings = (settings: object) => {
  const game = sound();
  return { ...game, settings: { ...game.settings, ...settings } };
};
const withPlayer = (change: object) => {
  // The counter is fixed here, so that the randomly drawn name does not decide which cells are
  // allowed.
  const game = { ...sound(), counter: "" };
  return {
    ...game,
    players: game.players.map((player, seat) => (seat === 0 ? { ...player, ...change } : player)),
  };
};

const withOnePlayerTwice = () => {
  const player = makePlayer({ uuid: randomUuid() });
  // The copy gets its own position, and the numbers of players are set to match, which leaves the
  // repeated id as the only fault.
  const players = [player, { ...player, position: 2 }];
  return { ...withSettings({ numberOfPlayersValue: 2 }), counter: "", numberOfPlayers: 2, players };
};

/**
 * nested(3) is [[[]]].
 */
const nested = (depth: number): unknown => JSON.parse("[".repeat(depth) + "]".repeat(depth));

// The last column says whether the import takes the file. The games are made while the table is
// read, before any test runs.
test.each([
  ["no list", sound(), false],
  ["an unknown field", [{ ...sound(), slug: "x" }], false],
  ["an id that is no UUID", [{ ...sound(), id: "globalSettings" }], false],
  ["a seat beyond the players", [withPlayer({ position: 13 })], false],
  ["one player's id twice", [withOnePlayerTwice()], false],
  ["no name", [withPlayer({ name: "" })], false],
  ["202 cells", [withPlayer({ scores: Array(202).fill(0) })], false],
  ["half a point", [withPlayer({ scores: [2.5] })], false],
  ["pending points", [withPlayer({ points: 1 })], false],
  ["another number of players", [withSettings({ numberOfPlayersValue: 13 })], false],
  ["a delay of 10.5 seconds", [withSettings({ delayBeforeAddingPointsValue: 10.5 })], false],
  ["a delay of 1.5 seconds", [withSettings({ delayBeforeAddingPointsValue: 1.5 })], true],
  ["a setting of a later version", [withSettings({ later: true })], true],
  ["a sound game and another", [sound(), {}], false],
  ["a setting nested without end", [withSettings({ later: nested(3000) })], false],
])("a file with %s", async (_, value, isTaken) => {
  const answer = await importText(JSON.stringify(value));
  expect(answer).toBe(isTaken ? "The games have been imported." : "Update the app and try again.");
  // In the case of a sound game and another, this shows that the sound one is not stored alone.
  expect(getAllGames()).toHaveLength(isTaken ? 1 : 0);
});

test("a game without a number of dice keeps its dice texts at the next start", async () => {
  // JSON.stringify drops a field that is undefined, so the file has no number of dice at all.
  await importText(JSON.stringify([withSettings({ numberOfDicesValue: undefined, dice1Value: "a b" })]));
  expect(getAllGames()[0]?.settings).toMatchObject({ numberOfDicesValue: 1, dice1Value: "a b" });
});

test("a supremacy that an earlier version ranked by its points ranks first", async () => {
  const counter = "7 Wonders Duel";
  const game = withSettings({ gameNameValue: counter, numberOfPlayersValue: 2 });
  const players = [{ 0: 60, 8: 60 }, { 9: 0 }].map((cells, seat) => {
    // The keys are cell indexes: the first player gets 60 in cells 0 and 8, the second 0 in cell
    // 9, and the other cells stay as the catalogue has them.
    const scores = Object.assign([...findGameByName(counter)!.scores], cells);
    return makePlayer({ uuid: randomUuid(), position: seat + 1, ranking: seat + 1, scores });
  });
  await importText(JSON.stringify([{ ...game, counter, numberOfPlayers: 2, players }]));
  // The file says 1 and 2; the import has to work the rankings out again and swap them.
  expect(getAllGames()[0]?.players.map(({ ranking }) => ranking)).toEqual([2, 1]);
});

test("points in hand are kept when games come in", async () => {
  const game = { ...sound(), counter: "", players: [makePlayer({ uuid: randomUuid(), scores: [10] })] };
  addStoredGame(game);
  useStoreCounter.getState().setCurrentGame(game);
  // These 5 points are pending and not yet among the scores. The import must enter them as a turn,
  // 10 + 5 = 15, before it goes on.
  useStoreCounter.getState().updatePointsPlayer(game.players[0]?.uuid ?? "", 5);
  await importText(JSON.stringify([sound()]));
  expect(getAllGames().find(({ id }) => id === game.id)?.players[0]?.scores).toEqual([10, 15]);
});

test("thousands of damaged files and codes change nothing unless they are sound", async () => {
  const isUuid = /^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/i;
  const fragments = ["", "0", "-1", "1e9", "null", '"', "[]", "{}", "__proto__", "globalSettings", ","];
  const damage = (text: string) => {
    // Puts a fragment at a random place and drops up to 12 characters after it; now and then this
    // changes nothing.
    const at = between(0, text.length);
    return text.slice(0, at) + pick(fragments) + text.slice(at + between(0, 12));
  };
  const game = { ...sound(), players: [makePlayer({ uuid: randomUuid() })], numberOfPlayers: 1 };
  game.settings = { ...game.settings, numberOfPlayersValue: 1 };
  const file = JSON.stringify([game]);
  // atob gives one character for each byte, so the damaged text can go back through btoa.
  const code = atob(stringQrCode(game));
  // These settings share the storage with the games, so a game stored under the id
  // "globalSettings" would overwrite them.
  addGlobalSettings(defaultGlobalSettings);

  let refused = 0;
  for (let round = 0; round < 3000; round++) {
    // Games accepted in earlier rounds stay, so a refusal is measured against the number of keys
    // just before it.
    const before = getAllKeys().length;
    const answer = await importText(damage(file));
    if (answer !== "The games have been imported.") {
      refused++;
      expect(answer).toBe("Update the app and try again.");
      expect(getAllKeys()).toHaveLength(before);
    }
    try {
      for (const { id } of processData(btoa(damage(code)))) expect(id).toMatch(isUuid);
    } catch (error) {
      // The catch also receives a failed expect from the loop above. Such an error carries
      // matcherResult and must fail the test, while an error from processData is a proper refusal.
      expect(error).not.toHaveProperty("matcherResult");
    }
  }
  // Guards the test itself: if the damage were too mild, the checks on refusals would hardly run.
  expect(refused).toBeGreaterThan(1000);
  expect(getGlobalSettings()).toEqual(defaultGlobalSettings);
  for (const key of getAllKeys()) if (key !== "globalSettings") expect(key).toMatch(isUuid);
});
