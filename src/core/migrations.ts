/*
 * Brings stored settings and games up to the present set of fields. completeStored reads each kind
 * and hands it to complete, which runs it through the patches in turn and writes back only a
 * changed result. A patch looks at which fields are missing, not at the stored version, and takes
 * new values mainly from the defaults. Since an untouched record stays the same object, comparing
 * references is enough to tell whether to save, and a second run over completed data changes
 * nothing.
 */
import { applicationVersion } from "@/platform/device";
import { defaultCounterSettings, defaultGlobalSettings } from "./constants";
import type { BackgroundSlug, CounterSettings, FieldName, GameRecord, GlobalSettings } from "./records";
import { getText, saveText } from "./savedTexts";
import {
  addCounterSettings,
  addGlobalSettings,
  addStoredGames,
  getAllGames,
  getCounterSettings,
  getGlobalSettings,
} from "./storage";
import { debugLogs } from "./switches";

/** Only noted beside the stored data, for whoever looks into it: what a record lacks decides what it gains. */
const dataVersion = "1.7.12";

/**
 * Completes what earlier versions stored, or an import brought, before anything else reads it. Gives the games, so
 * that a start reads and decodes them only once.
 */
export const completeStored = (): GameRecord[] => {
  // The version is saved as JSON text, quotes included. Left in, they would make the first and
  // last parts NaN in the comparison.
  const version = (getText("version") ?? "").replaceAll('"', "");
  log("stored version", version);
  log("native version", applicationVersion());
  const globalSettings = getGlobalSettings();
  // A missing record stays missing, so that the loaders recognise a first run and write their own
  // values.
  if (globalSettings) complete("globalSettings", globalSettings, addGlobalSettings);
  const counterSettings = getCounterSettings();
  if (counterSettings) complete("counterSettings", counterSettings, addCounterSettings);
  const stored = getAllGames();
  const games = complete("games", stored, (completed) => {
    // Comparing by index saves just the changed games. It relies on patches keeping the length and
    // order of the list.
    addStoredGames(completed.filter((game, index) => game !== stored[index]));
  });
  // A higher stored version, such as 1.10.0, is not lowered.
  if (!version || isVersionLessThan(version, dataVersion)) {
    saveText("version", JSON.stringify(dataVersion));
    log(`version set to ${dataVersion}`);
  }
  return games;
};

/**
 * Compares the first three parts as numbers. For 1.5.9 and 1.5.10 the differences are 0, 0 and -1,
 * so the first is lower; equal versions give false.
 */
export const isVersionLessThan = (a: string, b: string): boolean => {
  const [partsOfA, partsOfB] = [a, b].map((version) => version.split(".").map(Number));
  for (const part of [0, 1, 2]) {
    const difference = partsOfA![part]! - partsOfB![part]!;
    // A part that is missing or no number leaves it to the next.
    if (difference) return difference < 0;
  }
  return false;
};

/* Each patch adds a group of fields where the group's first is missing */

type Stored = { globalSettings: GlobalSettings; counterSettings: CounterSettings; games: GameRecord[] };

/** Each part gives back the very record that it was given when nothing is missing. */
type Patch = { [Kind in keyof Stored]?: (stored: Stored[Kind]) => Stored[Kind] };

/**
 * The first field stands for the whole group. A field added to an existing group won't reach
 * records that already have the first one; it needs a group and a patch of its own.
 */
type SettingsGroup = readonly (keyof CounterSettings)[];

const clockGroup: SettingsGroup = ["clockValue", "continuousTimerValue", "instantTimerValue"];
const dicesGroup: SettingsGroup = [
  "numberOfDicesValue",
  "dice1Value",
  "dice2Value",
  "dice3Value",
  "dice4Value",
];
const durationGroup: SettingsGroup = ["durationCalculationValue"];
const incrementsGroup: SettingsGroup = [
  "incrementUp0Value",
  "incrementUp1Value",
  "incrementUp2Value",
  "incrementDown0Value",
  "incrementDown1Value",
  "incrementDown2Value",
];
const displayOrderGroup: SettingsGroup = ["displayOrderValue"];

/**
 * Presence counts, not the value: a field that holds null is not missing.
 */
const lacks = (settings: CounterSettings, group: SettingsGroup) => !(group[0]! in settings);

/**
 * The defaults are spread last, so they also replace later fields of the group that the record
 * already had.
 */
const settingsWith = (group: SettingsGroup) => (settings: CounterSettings) =>
  lacks(settings, group)
    ? { ...settings, ...Object.fromEntries(group.map((field) => [field, defaultCounterSettings[field]])) }
    : settings;

/**
 * Without the check by some, map would build a new array each time and complete would take it for
 * a change. What rest returns is computed from the game before the patch and wins over the game's
 * own fields.
 */
const gamesWith =
  (group: SettingsGroup, rest?: (game: GameRecord) => Partial<GameRecord>) =>
  (games: GameRecord[]): GameRecord[] =>
    games.some(({ settings }) => lacks(settings, group))
      ? games.map((game) =>
          lacks(game.settings, group)
            ? { ...game, settings: settingsWith(group)(game.settings), ...rest?.(game) }
            : game,
        )
      : games;

/**
 * Again the first field decides for all. Fields already stored keep their visibility unless they
 * are among those added.
 */
const fieldsVisibleWith =
  (...fields: FieldName[]) =>
  (settings: GlobalSettings): GlobalSettings =>
    fields[0]! in settings.fieldsVisible
      ? settings
      : {
          ...settings,
          fieldsVisible: {
            ...settings.fieldsVisible,
            ...Object.fromEntries(fields.map((field) => [field, defaultGlobalSettings.fieldsVisible[field]])),
          },
        };

/**
 * Runs only for games without clockValue, so times measured later are not lost.
 */
const patchGamesClock = gamesWith(clockGroup, ({ players }) => ({
  players: players.map((player) => ({ ...player, time: 0 })),
}));
const patchGamesDices = gamesWith(dicesGroup);
/**
 * Such a game has no usable running time, so it is paused as of its last change: "Mon, 30 Dec 2024
 * 10:00:00 GMT" gives 1735552800000. Being paused, it is also passed over by the loaders when they
 * stop games cut off in play.
 */
const patchGamesDuration = gamesWith(durationGroup, ({ updatedAt }) => ({
  status: false,
  isStatusTimestamp: Date.parse(updatedAt),
}));
const patchGamesIncrements = gamesWith(incrementsGroup);
const patchGamesDisplayOrder = gamesWith(displayOrderGroup);

/** In the order of the versions that brought them. */
const patches: Record<string, Patch> = {
  patchClock: {
    globalSettings: (settings) => {
      // The slug marks this patch as done, not clockField.
      if ("backgroundSlug" in settings) return settings;
      // Once the pattern was kept by its name.
      const { backgroundName, ...rest } = settings as GlobalSettings & { backgroundName?: unknown };
      return {
        ...fieldsVisibleWith("clockField")(rest),
        backgroundSlug: (backgroundName
          ? String(backgroundName).toLowerCase()
          : defaultGlobalSettings.backgroundSlug) as BackgroundSlug,
      };
    },
    counterSettings: settingsWith(clockGroup),
    games: patchGamesClock,
  },
  patchDices: {
    globalSettings: fieldsVisibleWith("dicesField"),
    counterSettings: settingsWith(dicesGroup),
    games: patchGamesDices,
  },
  patchBackgroundIntensity: {
    // Has to follow patchClock, which supplies the slug read here: a name "None" first becomes
    // "none", then "random" at "invisible".
    globalSettings: (settings) => {
      if ("backgroundIntensity" in settings) return settings;
      // "none" was a pattern before there were intensities.
      const hadNone = (settings as { backgroundSlug: string }).backgroundSlug === "none";
      // Spreading false adds nothing, so any other pattern keeps its slug.
      return {
        ...(settings as GlobalSettings),
        ...(hadNone && { backgroundSlug: "random" }),
        backgroundIntensity: hadNone ? "invisible" : defaultGlobalSettings.backgroundIntensity,
      };
    },
  },
  patchsTimerEndAlertAndTutorial: {
    // A missing timerEndAlert also resets tutorial to its default, whatever was stored there.
    globalSettings: (settings) => {
      const { timerEndAlert, tutorial } = defaultGlobalSettings;
      return "timerEndAlert" in settings
        ? settings
        : { ...(settings as GlobalSettings), timerEndAlert, tutorial };
    },
  },
  patchDuration: {
    globalSettings: fieldsVisibleWith("durationCalculationField"),
    counterSettings: settingsWith(durationGroup),
    games: patchGamesDuration,
  },
  patchTooltips: {
    globalSettings: (settings) =>
      "tooltips" in settings
        ? settings
        : { ...(settings as GlobalSettings), tooltips: defaultGlobalSettings.tooltips },
  },
  patchIncrements: {
    globalSettings: fieldsVisibleWith("incrementsUpField", "incrementsDownField"),
    counterSettings: settingsWith(incrementsGroup),
    games: patchGamesIncrements,
  },
  patchDisplayOrder: {
    globalSettings: fieldsVisibleWith("displayOrderField"),
    counterSettings: settingsWith(displayOrderGroup),
    games: patchGamesDisplayOrder,
  },
};

/** Takes a record through all patches, and saves it only if one changed it. */
function complete<Kind extends keyof Stored>(
  kind: Kind,
  stored: Stored[Kind],
  add: (completed: Stored[Kind]) => void,
) {
  let record = stored;
  for (const [name, patch] of Object.entries(patches)) {
    // A patch without a part for this kind leaves the record as it is. Each patch receives the
    // result of the one before.
    const completed = patch[kind]?.(record) ?? record;
    if (completed !== record) log(`${name} ${kind} patched`);
    record = completed;
  }
  // One write at the end, however many patches applied. A patch that copied its record needlessly
  // would cause a write at every start.
  if (record !== stored) {
    add(record);
    log(`${kind} added`);
  }
  return record;
}

const log = (...words: string[]) => {
  if (debugLogs) console.log(...words);
};
