import { useEffect } from "react";
import { applicationVersion } from "@/platform/device";
import { defaultCounterSettings, defaultGlobalSettings } from "./constants";
import type { BackgroundSlug, CounterSettings, FieldName, GameRecord, GlobalSettings } from "./records";
import {
  addCounterSettings,
  addGlobalSettings,
  addStoredGames,
  getAllGames,
  getCounterSettings,
  getGlobalSettings,
  storage,
} from "./storage";
import { useStoreUI } from "./stores";
import { debugLogs } from "./switches";

/** The version of the stored data, stepped up at the first start after an update. */
const dataVersion = "1.7.12";

let gamesAtStart: GameRecord[] | null = null;

/** Completes what earlier versions stored, or an import brought, before anything else reads it. */
export const usePatches = () => {
  useEffect(() => {
    const version = (storage.getString("version") ?? "").replaceAll('"', "");
    log("stored version", version);
    log("native version", applicationVersion());
    gamesAtStart = complete(allPatches);
    if (!version || isVersionLessThan(version, dataVersion)) {
      storage.set("version", JSON.stringify(dataVersion));
      log(`version set to ${dataVersion}`);
    }
  }, []);
};

/** The games as the patches left them, given away once: a start reads and decodes every game only once. */
export const takeGamesAtStart = () => {
  const games = gamesAtStart;
  gamesAtStart = null;
  return games;
};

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

/** Gives back the very record that it was given when nothing is missing. */
type Completion<Stored> = (stored: Stored) => Stored;

type Patch = {
  name: string;
  globalSettings?: Completion<GlobalSettings>;
  counterSettings?: Completion<CounterSettings>;
  games?: Completion<GameRecord[]>;
};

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

const lacks = (settings: CounterSettings, group: SettingsGroup) => !(group[0]! in settings);

const settingsWith = (group: SettingsGroup) => (settings: CounterSettings) =>
  lacks(settings, group)
    ? { ...settings, ...Object.fromEntries(group.map((field) => [field, defaultCounterSettings[field]])) }
    : settings;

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

export const patchGamesClock = gamesWith(clockGroup, ({ players }) => ({
  players: players.map((player) => ({ ...player, time: 0 })),
}));
export const patchGamesDices = gamesWith(dicesGroup);
export const patchGamesDuration = gamesWith(durationGroup, ({ updatedAt }) => ({
  status: false,
  isStatusTimestamp: Date.parse(updatedAt),
}));
export const patchGamesIncrements = gamesWith(incrementsGroup);
export const patchGamesDisplayOrder = gamesWith(displayOrderGroup);

const clock: Patch = {
  name: "patchClock",
  globalSettings: (settings) => {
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
};

const dices: Patch = {
  name: "patchDices",
  globalSettings: fieldsVisibleWith("dicesField"),
  counterSettings: settingsWith(dicesGroup),
  games: patchGamesDices,
};

const backgroundIntensity: Patch = {
  name: "patchBackgroundIntensity",
  globalSettings: (settings) => {
    if ("backgroundIntensity" in settings) return settings;
    // "none" was a pattern before there were intensities.
    const hadNone = (settings as { backgroundSlug: string }).backgroundSlug === "none";
    const completed: GlobalSettings = {
      ...(settings as GlobalSettings),
      ...(hadNone && { backgroundSlug: "random" }),
      backgroundIntensity: hadNone ? "invisible" : defaultGlobalSettings.backgroundIntensity,
    };
    const { setBackgroundIntensity, setBackgroundLabel } = useStoreUI.getState();
    setBackgroundIntensity(completed.backgroundIntensity);
    setBackgroundLabel(completed.backgroundSlug);
    return completed;
  },
};

const timerEndAlertAndTutorial: Patch = {
  name: "patchsTimerEndAlertAndTutorial",
  globalSettings: (settings) => {
    const { timerEndAlert, tutorial } = defaultGlobalSettings;
    return "timerEndAlert" in settings
      ? settings
      : { ...(settings as GlobalSettings), timerEndAlert, tutorial };
  },
};

const duration: Patch = {
  name: "patchDuration",
  globalSettings: fieldsVisibleWith("durationCalculationField"),
  counterSettings: settingsWith(durationGroup),
  games: patchGamesDuration,
};

const tooltips: Patch = {
  name: "patchsTooltips",
  globalSettings: (settings) =>
    "tooltips" in settings
      ? settings
      : { ...(settings as GlobalSettings), tooltips: defaultGlobalSettings.tooltips },
};

const increments: Patch = {
  name: "patchIncrements",
  globalSettings: fieldsVisibleWith("incrementsUpField", "incrementsDownField"),
  counterSettings: settingsWith(incrementsGroup),
  games: patchGamesIncrements,
};

const displayOrder: Patch = {
  name: "patchDisplayOrder",
  globalSettings: fieldsVisibleWith("displayOrderField"),
  counterSettings: settingsWith(displayOrderGroup),
  games: patchGamesDisplayOrder,
};

const allPatches = [
  clock,
  dices,
  backgroundIntensity,
  timerEndAlertAndTutorial,
  duration,
  tooltips,
  increments,
  displayOrder,
];

const runAlone = (patch: Patch) => () => {
  complete([patch]);
};

export const patchClock = runAlone(clock);
export const patchDices = runAlone(dices);
export const patchBackgroundIntensity = runAlone(backgroundIntensity);
export const patchsTimerEndAlertAndTutorial = runAlone(timerEndAlertAndTutorial);
export const patchDuration = runAlone(duration);
export const patchTooltips = runAlone(tooltips);
export const patchIncrements = runAlone(increments);
export const patchDisplayOrder = runAlone(displayOrder);

/* Running them: each record is read once, goes through all patches and is saved only if one changed it */

const complete = (patches: Patch[]): GameRecord[] => {
  const globalSettings = getGlobalSettings();
  if (globalSettings) addIfCompleted("globalSettings", globalSettings, patches, addGlobalSettings);

  const counterSettings = getCounterSettings();
  if (counterSettings) addIfCompleted("counterSettings", counterSettings, patches, addCounterSettings);

  const games = getAllGames();
  return addIfCompleted("games", games, patches, (completed) => {
    addStoredGames(completed.filter((game, index) => game !== games[index]));
  });
};

const addIfCompleted = <Kind extends string, Stored>(
  kind: Kind,
  stored: Stored,
  patches: ({ name: string } & { [key in Kind]?: Completion<Stored> })[],
  add: (completed: Stored) => void,
): Stored => {
  let record = stored;
  for (const patch of patches) {
    const completed = patch[kind]?.(record) ?? record;
    if (completed !== record) log(`${patch.name} ${kind} patched`);
    record = completed;
  }
  if (record !== stored) {
    add(record);
    log(`${kind} added`);
  }
  return record;
};

const log = (...words: string[]) => {
  if (debugLogs) console.log(...words);
};
