/*
 * Runs loadStored against a key-value store that is emptied before each test, then compares what
 * is saved with what the stores hold. The two can differ: a first run fills both, while a damaged
 * record is mended in the stores alone. The system's colour scheme and version are mocked, so that
 * the first mode can be foreseen.
 */
import { systemColorScheme } from "@/platform/colorScheme";
import { systemVersion } from "@/platform/device";
import { keyValueStore } from "@/platform/keyValueStore";
import { defaultCounterSettings, defaultGlobalSettings, defaultPlayers } from "./constants";
import { loadStored } from "./loaders";
import {
  addFavourites,
  addGlobalSettings,
  addStoredGames,
  getAllGames,
  getCounterSettings,
  getFavourites,
  getGlobalSettings,
  getPlayers,
} from "./storage";
import {
  useStoreCounter,
  useStoreCounterSettings,
  useStoreFavourites,
  useStoreGames,
  useStoreGlobalSettings,
  useStoreHistoryGames,
  useStorePlayers,
  useStoreUI,
} from "./stores";
import { makeGame, makePlayer } from "./testing/games";

jest.mock("@/platform/colorScheme");
// Everything but the version stays real.
jest.mock("@/platform/device", () => ({
  ...jest.requireActual("@/platform/device"),
  systemVersion: jest.fn(),
}));

beforeEach(() => {
  keyValueStore.clearAll();
  jest.mocked(systemColorScheme).mockReturnValue("dark");
});

// The system's scheme is dark in both rows. Version 13.1 follows it, whereas 9 lies below the 10
// that isDarkModeSupported asks for, so "light" is saved and shown in spite of the dark scheme.
test.each([
  ["13.1", "system", "dark"],
  ["9", "light", "light"],
])(
  "the first run on a system of version %s saves the mode %s and shows the %s one",
  (version, saved, shown) => {
    jest.mocked(systemVersion).mockReturnValue(version);
    loadStored();
    expect(getGlobalSettings()).toEqual({ ...defaultGlobalSettings, mode: saved });
    expect(getCounterSettings()).toEqual(defaultCounterSettings);
    expect(getFavourites()).toEqual([]);
    expect(getPlayers()).toEqual(defaultPlayers);
    expect(useStoreUI.getState()).toMatchObject({ mode: shown, backgroundIntensity: "moderate" });
    // "random" is a choice and not a pattern, so the label has to name another.
    expect(useStoreUI.getState().backgroundLabel).not.toBe("random");
    expect(useStoreCounter.getState()).toMatchObject({ currentGame: null, currentPlayers: [] });
  },
);

test("a later run brings back what was saved, and decodes every game once", () => {
  // Writes the first values and the version, so that the second load finds nothing to add.
  loadStored();
  addGlobalSettings({ ...defaultGlobalSettings, mode: "light", backgroundSlug: "fruits" });
  addFavourites(["agricola"]);
  const older = makeGame({ id: "older", status: false, updatedAt: "Mon, 30 Dec 2024 10:00:00 GMT" });
  const latest = makeGame({
    id: "latest",
    status: false,
    updatedAt: "Wed, 01 Jan 2025 08:00:00 GMT",
    players: [makePlayer({ name: "Ben" })],
  });
  addStoredGames([older, latest]);
  // Spied on only now, as the writes that prepare the test must not count.
  const set = jest.spyOn(keyValueStore, "set");
  const parse = jest.spyOn(JSON, "parse");

  loadStored();

  expect(set).not.toHaveBeenCalled();
  // "Ben" stands in the latest game alone. One parse shows that the games read by completeStored
  // are passed on and not read again.
  expect(parse.mock.calls.filter(([text]) => text.includes("Ben"))).toHaveLength(1);
  parse.mockRestore();
  expect(useStoreUI.getState()).toMatchObject({ mode: "light", backgroundLabel: "fruits" });
  expect(useStoreFavourites.getState().favourites).toEqual(["agricola"]);
  // The older game was added first, yet the latest leads the list and becomes the current game.
  expect(useStoreGames.getState().games).toEqual([latest, older]);
  expect(useStoreHistoryGames.getState().historyGames).toEqual([latest, older]);
  expect(useStoreCounter.getState()).toMatchObject({ currentGame: latest, currentPlayers: latest.players });
});

test("what can't be used of a stored record counts as missing, and stays stored", () => {
  jest.mocked(systemVersion).mockReturnValue("13.1");
  // Each value fails in its own way: "sepia" is not among the modes, null can't serve as tooltips,
  // and an empty array has neither intensity nor location. The handedness beside them has to
  // survive.
  const damaged = { mode: "sepia", tooltips: null, charts: { curveShape: "linear" }, vibration: [] };
  const settings = JSON.stringify({ ...defaultGlobalSettings, handedness: "leftHanded", ...damaged });
  keyValueStore.set("globalSettings", settings);
  keyValueStore.set("counterSettings", JSON.stringify({ ...defaultCounterSettings, dice1Value: null }));
  // The null entry gives way to the whole default player. Ben keeps the name and loses only
  // "cyan", which is no player colour.
  keyValueStore.set("customizedPlayers", JSON.stringify([null, { name: "Ben", color: "cyan" }]));
  // A game with an unusable counter is not mended but left out, so no game is current.
  keyValueStore.set("game", JSON.stringify(makeGame({ id: "game", counter: 5 as never })));

  loadStored();

  const { globalSettings } = useStoreGlobalSettings.getState();
  expect(globalSettings).toEqual({ ...defaultGlobalSettings, mode: "system", handedness: "leftHanded" });
  expect(useStoreCounterSettings.getState().counterSettings).toEqual(defaultCounterSettings);
  const [, second, ...others] = defaultPlayers;
  expect(useStorePlayers.getState().customizedPlayers).toEqual([
    defaultPlayers[0],
    { ...second, name: "Ben" },
    ...others,
  ]);
  expect(useStoreCounter.getState().currentGame).toBeNull();
  // The very same text: mended values go to the store and are not written back.
  expect(keyValueStore.getString("globalSettings")).toBe(settings);
  expect(keyValueStore.getString("game")).toContain('"counter":5');
});

test("a game cut off in play waits with the time up to its last change, unless its time runs by itself", () => {
  // Started at 10:00 and changed at 10:30, "played" gains 30 × 60,000 ms and ends at 1,860,000.
  // "dated back" was changed before its start; the negative span is cut to 0 and its 60,000 stays.
  const started = Date.parse("2024-12-30T10:00:00Z");
  const running = { status: true, isStatusTimestamp: started, duration: 60_000 };
  const manual = { ...defaultCounterSettings, durationCalculationValue: false };
  addStoredGames([
    makeGame({ id: "played", ...running, updatedAt: "Mon, 30 Dec 2024 10:30:00 GMT" }),
    makeGame({ id: "dated back", ...running, updatedAt: "2024-12-24T18:00:00.000Z" }),
    makeGame({ id: "manual", ...running, settings: manual }),
  ]);

  loadStored();

  // Read from storage, which shows that the paused games were saved too.
  const times = Object.fromEntries(
    getAllGames().map(({ id, status, duration }) => [id, { status, duration }]),
  );
  expect(times).toEqual({
    played: { status: false, duration: 60_000 + 30 * 60_000 },
    "dated back": { status: false, duration: 60_000 },
    manual: { status: true, duration: 60_000 },
  });
});
