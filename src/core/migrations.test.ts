/*
 * Writes records as earlier versions left them, runs completeStored and reads them back. The tests
 * cover which fields are gained, which values are kept, and that complete records cause no write.
 * The version comparison is checked on its own at the end.
 */
import { keyValueStore } from "@/platform/keyValueStore";
import { defaultCounterSettings, defaultGlobalSettings } from "./constants";
import { completeStored, isVersionLessThan } from "./migrations";
import { getAllGames, getCounterSettings, getGlobalSettings } from "./storage";
import { makeGame, makePlayer } from "./testing/games";

beforeEach(() => keyValueStore.clearAll());

const store = (key: string, value: object) => keyValueStore.set(key, JSON.stringify(value));

/** Without some of its fields, as an earlier version wrote it. */
const without = (record: object, ...fields: string[]) =>
  Object.fromEntries(Object.entries(record).filter(([field]) => !fields.includes(field)));

/**
 * Beginnings of the names that the first version already had. A new counter setting outside them
 * counts as later, so the first test fails until a patch adds it.
 */
const firstSettings =
  /^(delay|direction|gameName|lastActive|multiplier|numberOfPlayers|random|ranking|scoreInitial|showRanking)/;
const laterSettings = Object.keys(defaultCounterSettings).filter((field) => !firstSettings.test(field));

test("records of the first version gain every later field", () => {
  store("counterSettings", without(defaultCounterSettings, ...laterSettings));
  store("globalSettings", {
    ...without(
      defaultGlobalSettings,
      "backgroundSlug",
      "backgroundIntensity",
      "timerEndAlert",
      "tutorial",
      "tooltips",
    ),
    backgroundName: "Leaves",
    fieldsVisible: { gameNameField: false },
  });
  const updatedAt = "Mon, 30 Dec 2024 10:00:00 GMT";
  // The time of 50 shows that the clock patch sets players back to 0.
  const old = makeGame({ players: [makePlayer({ time: 50 })], updatedAt });
  store("game", { ...old, settings: without(old.settings, ...laterSettings) });

  completeStored();

  expect(getCounterSettings()).toEqual(defaultCounterSettings);
  // Only these six fields are added by patches. Any other that the old record lacks stays missing,
  // and gameNameField keeps its false.
  const { clockField, dicesField, durationCalculationField, ...fields } = defaultGlobalSettings.fieldsVisible;
  const { incrementsUpField, incrementsDownField, displayOrderField } = fields;
  expect(getGlobalSettings()).toEqual({
    ...defaultGlobalSettings,
    backgroundSlug: "leaves",
    fieldsVisible: {
      gameNameField: false,
      ...{ clockField, dicesField, durationCalculationField },
      ...{ incrementsUpField, incrementsDownField, displayOrderField },
    },
  });
  // The game comes back paused, with its last change as the timestamp.
  expect(getAllGames()).toEqual([
    makeGame({ updatedAt, status: false, isStatusTimestamp: Date.parse(updatedAt) }),
  ]);
  expect(keyValueStore.getString("version")).toBe('"1.7.12"');
});

test("complete and unreadable records are not written again", () => {
  store("globalSettings", defaultGlobalSettings);
  store("counterSettings", defaultCounterSettings);
  // With the clock's fields present, the time of 50 must not be reset.
  store("game", makeGame({ players: [makePlayer({ time: 50 })] }));
  // Not valid JSON: it must neither stop the run nor be overwritten.
  keyValueStore.set("unreadable", "{");
  const set = jest.spyOn(keyValueStore, "set");
  completeStored();
  // Storage began empty, so the version is the one thing to write.
  expect(set.mock.calls).toEqual([["version", '"1.7.12"']]);
  set.mockRestore();
});

// "none" turns into an intensity, while "fruits" stays and takes the default one.
test.each([
  ["none", "random", "invisible"],
  ["fruits", "fruits", "moderate"],
])(
  "the former background %s becomes %s at the intensity %s",
  (before, backgroundSlug, backgroundIntensity) => {
    store("globalSettings", {
      ...without(defaultGlobalSettings, "backgroundIntensity"),
      backgroundSlug: before,
    });
    completeStored();
    expect(getGlobalSettings()).toMatchObject({ backgroundSlug, backgroundIntensity });
  },
);

test("a group is completed as a whole or not at all", () => {
  // A null clockValue is still present, so the group counts as complete and gains no
  // instantTimerValue.
  store("counterSettings", { clockValue: null });
  completeStored();
  expect(getCounterSettings()).toMatchObject({ clockValue: null });
  expect(getCounterSettings()).not.toHaveProperty("instantTimerValue");
  // This replaces the whole record, so clockValue is missing and the group's defaults overwrite
  // the 5 with 60.
  store("counterSettings", { instantTimerValue: 5 });
  completeStored();
  expect(getCounterSettings()).toMatchObject({ clockValue: "instantStopwatch", instantTimerValue: 60 });
});

// Parts compare as numbers: 9 is below 10, though as text "1.5.10" would come first. "1.7" has no
// third part, which decides nothing.
test.each([
  ["1.5.9", "1.5.10", true],
  ["1.10.0", "1.7.12", false],
  ["1.7.12", "1.7.12", false],
  ["1.7", "1.7.12", false],
  ["0.9.9", "1.0.0", true],
])("version %s is lower than %s: %p", (a, b, expected) => {
  expect(isVersionLessThan(a, b)).toBe(expected);
});
