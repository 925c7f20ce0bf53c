/*
 * Runs the storage functions against the key-value store itself, first with readable and
 * unreadable texts, then with no room left. Reading through `getAllGames` shows what counts in
 * this run, unsaved texts included, while `keyValueStore.getString` shows what has really been
 * stored. The tests of a full storage rest on that difference.
 */
import { keyValueStore } from "@/platform/keyValueStore";
import { defaultCounterSettings, defaultGlobalSettings } from "./constants";
import { onSaveFailure } from "./savedTexts";
import {
  addClock,
  addCounterSettings,
  addFavourites,
  addGlobalSettings,
  addStoredGame,
  addStoredGames,
  clearAll,
  getAllGames,
  getCounterSettings,
  getFavourites,
  getGlobalSettings,
  removeStoredGames,
  removeStoredGamesByIds,
} from "./storage";
import { makeGame, makePlayer } from "./testing/games";

const storedIds = () => getAllGames().map(({ id }) => id);

/** Leaves room for so many characters. */
const fillUp = (room: number) => {
  const largest = 2 ** 22;
  // Tries each power of two once, from the largest down. A refused size is skipped and a smaller
  // one tried, until hardly anything fits.
  for (let step = largest; step >= 1; step /= 2) {
    try {
      keyValueStore.set(`filler${step}`, "x".repeat(step));
    } catch {}
  }
  // Writing the largest filler again, shorter by `room`, frees that many characters. It has to
  // have fitted in the loop.
  keyValueStore.set(`filler${largest}`, "x".repeat(largest - room));
};

beforeEach(() => {
  // Also forgets texts still waiting for room, which would otherwise be saved during the next
  // test. The time of the last alert stays.
  clearAll();
  jest.spyOn(console, "error").mockImplementation(() => {});
});

test("games come back by the instant of their last change, whatever the form of its text", () => {
  addStoredGames([
    makeGame({ id: "a", updatedAt: "Mon, 30 Dec 2024 10:00:00 GMT" }),
    makeGame({ id: "b", updatedAt: "2025-01-01T08:00:00.000Z" }),
    makeGame({ id: "c", updatedAt: "Tue, 31 Dec 2024 09:00:00 GMT" }),
  ]);
  // Sorted as texts, the dates would give c, a, b.
  expect(storedIds()).toEqual(["b", "c", "a"]);
});

test.each([
  ["no JSON", "{"],
  ["an empty text", ""],
  ["null", "null"],
  ["a list", "[]"],
  ["a game without settings", JSON.stringify({ ...makeGame(), settings: undefined })],
  ["a game without players", JSON.stringify({ ...makeGame(), players: undefined })],
  ["a player that is none", JSON.stringify({ ...makeGame(), players: [null] })],
  ["a player without a name", JSON.stringify({ ...makeGame(), players: [{ ...makePlayer(), name: 5 }] })],
  ["a game whose name isn't a text", JSON.stringify({ ...makeGame(), counter: {} })],
  ["a game without a readable date", JSON.stringify(makeGame({ updatedAt: "yesterday" }))],
])("a game key that holds %s is passed over and stays stored", (_, text) => {
  addStoredGame(makeGame({ id: "good" }));
  // Written past `addStoredGame`, as only a raw text can be this broken.
  keyValueStore.set("bad", text);
  expect(storedIds()).toEqual(["good"]);
  expect(keyValueStore.getString("bad")).toBe(text);
});

test("unreadable settings and lists count as missing", () => {
  // Valid JSON isn't enough: preferences with nothing but a mode count as missing, and so do
  // favourites that are no list.
  keyValueStore.set("globalSettings", '{"mode":"dark"}');
  keyValueStore.set("counterSettings", "oops");
  keyValueStore.set("favourites", "{}");
  expect([getGlobalSettings(), getCounterSettings(), getFavourites()]).toEqual([null, null, null]);
});

test("a stored game is known by its key, and nothing is pending in it", () => {
  // The id inside the text names another key. The key it was found under wins, and the 7 pending
  // points come back as 0.
  const game = makeGame({ id: "globalSettings", players: [makePlayer({ points: 7 })] });
  keyValueStore.set("game", JSON.stringify(game));
  expect(getAllGames()).toEqual([makeGame({ id: "game" })]);
});

test("removing all games leaves everything else", () => {
  addGlobalSettings(defaultGlobalSettings);
  addCounterSettings(defaultCounterSettings);
  const others = ["storeReview", "customizedPlayers", "favourites", "version"];
  for (const key of others) keyValueStore.set(key, "[]");
  addStoredGame(makeGame());
  removeStoredGames();
  expect(keyValueStore.getAllKeys()).toEqual(["globalSettings", "counterSettings", ...others]);
});

describe("with a full storage", () => {
  // Alerts are at least a minute apart across tests too, so a failure told shortly before this
  // test would silence the one expected here.
  test("the first failed save is told, the next ones only after one has worked and a minute has passed", () => {
    const listener = jest.fn();
    const stopListening = onSaveFailure(listener);
    addStoredGame(makeGame());
    fillUp(0);
    const longer = makeGame({ counter: "A longer game" });
    addStoredGame(longer);
    addStoredGame(longer);
    // This text is as long as the stored one and fits, which ends the failing state. The next
    // failure stays silent only because the minute isn't over.
    addStoredGame(makeGame());
    addStoredGame(longer);
    expect(listener).toHaveBeenCalledTimes(1);

    const aMinuteLater = performance.now() + 60_000;
    // Moves the clock exactly as far as the pause between alerts, which is enough: only less than
    // 60,000 ms keeps an alert back.
    const clock = jest.spyOn(performance, "now").mockReturnValue(aMinuteLater);
    addStoredGame(makeGame());
    addStoredGame(longer);
    expect(listener).toHaveBeenCalledTimes(2);
    clock.mockRestore();
    stopListening();
  });

  test("a turn without room counts in this run, and is saved as soon as anything is deleted", () => {
    addStoredGame(makeGame());
    fillUp(0);
    const players = [makePlayer({ scores: [0, 12345] })];
    addStoredGame(makeGame({ players }));
    const savedText = () => keyValueStore.getString("game");
    // The old text is still the stored one; `getAllGames` finds the new turn among the unsaved
    // texts, which go first.
    expect(savedText()).not.toContain("12345");
    expect(getAllGames()).toEqual([makeGame({ players })]);

    // The freed room is used at once, since every `saveTexts` ends by trying the leftovers again.
    removeStoredGamesByIds(["filler1024"]);
    expect(savedText()).toContain("12345");
  });

  test("several games are stored all or not at all", () => {
    const former = [makeGame({ id: "a", counter: "x".repeat(50) }), makeGame({ id: "b" })];
    expect(addStoredGames(former)).toBe(true);
    fillUp(60);
    const grown = makeGame({ id: "b", counter: "y".repeat(100) });
    // Game `a` gives back 50 characters and `b` takes 100, so about 10 of the 60 remain, too few
    // for `new`. If the first two were written by then, `b` has to shrink before the long name of
    // `a` fits again.
    expect(addStoredGames([makeGame({ id: "a" }), grown, makeGame({ id: "new" })])).toBe(false);
    expect(getAllGames()).toEqual(former);
  });

  test("a phone refuses removals too: neither old clocks nor deleted games come back, and nothing fails", () => {
    const at = (time: number) => makeGame({ players: [makePlayer({ time })] });
    addStoredGames([at(0), makeGame({ id: "deleted" })]);
    addClock(at(5), "ada");
    // Throws before running the callback, so neither texts nor removals get through.
    const disk = jest.spyOn(keyValueStore, "together").mockImplementation(() => {
      throw new Error("database or disk is full");
    });
    addStoredGame(at(9));
    removeStoredGamesByIds(["deleted"]);
    // An import that fails isn't kept for later, unlike the turn and the deletion before it;
    // otherwise `imported` would turn up below.
    expect(addStoredGames([makeGame({ id: "imported" })])).toBe(false);
    expect(getAllGames()).toEqual([at(9)]);

    disk.mockRestore();
    // Any save that works will do: it brings the waiting game and removals along, so the clock
    // saved at 5 and the deleted game leave no key behind.
    addFavourites([]);
    expect(keyValueStore.getAllKeys()).toEqual(["game", "favourites"]);
    expect(getAllGames()).toEqual([at(9)]);
  });
});
