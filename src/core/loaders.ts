import { useEffect } from "react";
import { onColorSchemeChange } from "@/platform/colorScheme";
import { dismissKeyboard, onKeyboardChange } from "@/platform/keyboard";
import { defaultCounterSettings, defaultPlayers } from "./constants";
import { mended } from "./mended";
import { completeStored } from "./migrations";
import { applyAppearance, firstGlobalSettings } from "./preferences";
import { type GameRecord, isObject } from "./records";
import {
  addCounterSettings,
  addFavourites,
  addGlobalSettings,
  addPlayers,
  addStoredGames,
  getCounterSettings,
  getFavourites,
  getGlobalSettings,
  getPlayers,
} from "./storage";
import {
  useStoreCounter,
  useStoreCounterSettings,
  useStoreFavourites,
  useStoreGlobalSettings,
  useStorePlayers,
  useStoreUI,
} from "./stores";
import { debugLogs } from "./switches";

/* Listeners, for the whole run */

export const useKeyboardEvent = () => {
  useEffect(
    () =>
      onKeyboardChange((shown) => {
        useStoreUI.getState().setKeyboardVisible(shown);
        // A field may still have the focus, and would keep the keyboard from coming back.
        if (!shown) dismissKeyboard();
      }),
    [],
  );
};

export const useModeEvent = () => {
  useEffect(
    () =>
      onColorSchemeChange((scheme) => {
        if (useStoreGlobalSettings.getState().globalSettings.mode !== "system") return;
        useStoreUI.getState().setMode(scheme === "light" ? "light" : "dark");
      }),
    [],
  );
};

/* Loaders: from storage into the stores, with a first value for what is missing or can't be used */

export const loadGlobalSettings = () => {
  const stored = getGlobalSettings();
  const first = firstGlobalSettings();
  // A field that isn't named there is hidden.
  const { fieldsVisible, ...others } = first;
  const settings = stored ? mended({ ...first, ...stored }, others) : first;
  if (!stored) {
    addGlobalSettings(settings);
    logFirstRun(settings.mode === "system" ? "globalSettings" : "legacy globalSettings");
  }
  useStoreGlobalSettings.getState().setGlobalSettings(settings);
  applyAppearance(settings);
};

export const loadCounterSettings = () => {
  const stored = getCounterSettings();
  const settings = stored
    ? mended({ ...defaultCounterSettings, ...stored }, defaultCounterSettings)
    : defaultCounterSettings;
  useStoreCounterSettings.getState().setCounterSettings(settings);
  if (stored) return;
  addCounterSettings(settings);
  logFirstRun("counterSettings");
};

export const loadFavourites = () => {
  const favourites = getFavourites();
  useStoreFavourites.getState().setFavourites(favourites ?? []);
  if (favourites) return;
  addFavourites([]);
  logFirstRun("favourites");
};

export const loadPlayers = () => {
  const stored = getPlayers();
  useStorePlayers.getState().setCustomizedPlayers(
    defaultPlayers.map((player, index) => {
      const entry = stored?.[index];
      return isObject(entry) ? mended({ ...player, ...entry }, player) : player;
    }),
  );
  if (stored) return;
  addPlayers(defaultPlayers);
  logFirstRun("customizedPlayers");
};

const loadGames = (stored: GameRecord[]) => useStoreCounter.getState().showGames(pausedWhileClosed(stored));

/** Everything that is stored, as this version needs it. */
export const loadStored = () => {
  const games = completeStored();
  loadGlobalSettings();
  loadCounterSettings();
  loadFavourites();
  loadPlayers();
  loadGames(games);
};

/** Games whose time counts only while they are shown wait now, with the time played up to their last change. */
const pausedWhileClosed = (stored: GameRecord[]) => {
  const isCutOff = ({ status, settings }: GameRecord) => status && settings.durationCalculationValue;
  if (!stored.some(isCutOff)) return stored;
  const games = stored.map((game) =>
    isCutOff(game) ? { ...game, status: false, duration: game.duration + playedUntilCutOff(game) } : game,
  );
  addStoredGames(games.filter((game, index) => game !== stored[index]));
  return games;
};

/** A date picked by hand may lie before the game's start, or ahead of now. */
const playedUntilCutOff = ({ updatedAt, isStatusTimestamp }: GameRecord) =>
  Math.max(0, Math.min(Date.parse(updatedAt), Date.now()) - isStatusTimestamp);

const logFirstRun = (what: string) => {
  if (debugLogs) console.log(`firstRun ${what} added`);
};
