import { systemColorScheme } from "@/platform/colorScheme";
import { systemVersion } from "@/platform/device";
import { keyValueStore } from "@/platform/keyValueStore";
import { defaultCounterSettings, defaultGlobalSettings, defaultPlayers } from "./constants";
import { useCounterSettings, useFavourites, useGames, useGlobalSettings, usePlayers } from "./loaders";
import { usePatches } from "./migrations";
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
  useStoreFavourites,
  useStoreGames,
  useStoreHistoryGames,
  useStoreUI,
} from "./stores";
import { makeGame, makePlayer } from "./testing/games";
import { start } from "./testing/start";

jest.mock("@/platform/colorScheme");
jest.mock("@/platform/device", () => ({
  ...jest.requireActual("@/platform/device"),
  systemVersion: jest.fn(),
}));

const useStartUp = () => {
  usePatches();
  useGlobalSettings();
  useCounterSettings();
  useFavourites();
  usePlayers();
  useGames();
};

beforeEach(() => {
  keyValueStore.clearAll();
  jest.mocked(systemColorScheme).mockReturnValue("dark");
});

test.each([
  ["13.1", "system", "dark"],
  ["9", "light", "light"],
])(
  "the first run on a system of version %s saves the mode %s and shows the %s one",
  async (version, saved, shown) => {
    jest.mocked(systemVersion).mockReturnValue(version);
    await start(useStartUp);
    expect(getGlobalSettings()).toEqual({ ...defaultGlobalSettings, mode: saved });
    expect(getCounterSettings()).toEqual(defaultCounterSettings);
    expect(getFavourites()).toEqual([]);
    expect(getPlayers()).toEqual(defaultPlayers);
    expect(useStoreUI.getState()).toMatchObject({ mode: shown, backgroundIntensity: "moderate" });
    expect(useStoreUI.getState().backgroundLabel).not.toBe("random");
    expect(useStoreCounter.getState()).toMatchObject({ currentGame: null, currentPlayers: [] });
  },
);

test("a later run brings back what was saved, and decodes every game once", async () => {
  await start(useStartUp);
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
  const set = jest.spyOn(keyValueStore, "set");
  const parse = jest.spyOn(JSON, "parse");

  await start(useStartUp);

  expect(set).not.toHaveBeenCalled();
  expect(parse.mock.calls.filter(([text]) => text.includes("Ben"))).toHaveLength(1);
  parse.mockRestore();
  expect(useStoreUI.getState()).toMatchObject({ mode: "light", backgroundLabel: "fruits" });
  expect(useStoreFavourites.getState().favourites).toEqual(["agricola"]);
  expect(useStoreGames.getState().games).toEqual([latest, older]);
  expect(useStoreHistoryGames.getState().historyGames).toEqual([latest, older]);
  expect(useStoreCounter.getState()).toMatchObject({ currentGame: latest, currentPlayers: latest.players });
});

test("a game cut off in play waits with the time up to its last change, unless its time runs by itself", async () => {
  const started = Date.parse("2024-12-30T10:00:00Z");
  const running = { status: true, isStatusTimestamp: started, duration: 60_000 };
  const manual = { ...defaultCounterSettings, durationCalculationValue: false };
  addStoredGames([
    makeGame({ id: "played", ...running, updatedAt: "Mon, 30 Dec 2024 10:30:00 GMT" }),
    makeGame({ id: "dated back", ...running, updatedAt: "2024-12-24T18:00:00.000Z" }),
    makeGame({ id: "manual", ...running, settings: manual }),
  ]);

  await start(useStartUp);

  const times = Object.fromEntries(
    getAllGames().map(({ id, status, duration }) => [id, { status, duration }]),
  );
  expect(times).toEqual({
    played: { status: false, duration: 60_000 + 30 * 60_000 },
    "dated back": { status: false, duration: 60_000 },
    manual: { status: true, duration: 60_000 },
  });
});
