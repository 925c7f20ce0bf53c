import { useEffect } from "react";
import { onColorSchemeChange } from "@/platform/colorScheme";
import { dismissKeyboard, onKeyboardChange } from "@/platform/keyboard";
import { defaultCounterSettings, defaultPlayers } from "./constants";
import { takeGamesAtStart } from "./migrations";
import { applyAppearance, firstGlobalSettings } from "./preferences";
import type { GameRecord } from "./records";
import {
  addCounterSettings,
  addFavourites,
  addGlobalSettings,
  addPlayers,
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

/* Loaders: from storage into the stores, with a first value for what is missing */

export const loadGlobalSettings = () => {
  let settings = getGlobalSettings();
  if (!settings) {
    settings = firstGlobalSettings();
    addGlobalSettings(settings);
    logFirstRun(settings.mode === "system" ? "globalSettings" : "legacy globalSettings");
  }
  useStoreGlobalSettings.getState().setGlobalSettings(settings);
  applyAppearance(settings);
};
export const useGlobalSettings = () => useEffect(loadGlobalSettings, []);

export const loadCounterSettings = () => {
  const settings = getCounterSettings();
  useStoreCounterSettings.getState().setCounterSettings(settings ?? defaultCounterSettings);
  if (settings) return;
  addCounterSettings(defaultCounterSettings);
  logFirstRun("counterSettings");
};
export const useCounterSettings = () => useEffect(loadCounterSettings, []);

export const loadFavourites = () => {
  const favourites = getFavourites();
  useStoreFavourites.getState().setFavourites(favourites ?? []);
  if (favourites) return;
  addFavourites([]);
  logFirstRun("favourites");
};
export const useFavourites = () => useEffect(loadFavourites, []);

export const loadPlayers = () => {
  const players = getPlayers();
  useStorePlayers.getState().setCustomizedPlayers(players ?? defaultPlayers);
  if (players) return;
  addPlayers(defaultPlayers);
  logFirstRun("customizedPlayers");
};
export const usePlayers = () => useEffect(loadPlayers, []);

export const useGames = () => {
  useEffect(() => {
    const games = pausedWhileClosed(takeGamesAtStart() ?? getAllGames());
    useStoreGames.getState().setGames(games);
    useStoreHistoryGames.getState().setHistoryGames(games);
    const [latest = null] = games;
    useStoreCounter.getState().setCurrentGame(latest);
  }, []);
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
