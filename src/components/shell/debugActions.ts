/*
 * Gives the debug buttons their actions: printing what is stored, filling in the defaults and
 * clearing everything. Settings and players live both in the storage and in stores in memory, so
 * the actions that change them have to deal with both sides. The results go to the console.
 */
import {
  defaultCounterSettings,
  defaultGlobalSettingsForLegacyOS,
  defaultGlobalSettingsForModernOS,
  defaultPlayers,
  STORE_REVIEW,
} from "@/core/constants";
import { getColorScheme, isDarkModeSupported } from "@/core/device";
import * as storage from "@/core/storage";
import {
  drawnBackground,
  useStoreCounter,
  useStoreCounterSettings,
  useStoreGames,
  useStoreGlobalSettings,
  useStoreHistoryGames,
  useStorePlayers,
  useStoreUI,
} from "@/core/stores";
import { AddSeparatorInTerminal } from "./showErrors";

/**
 * Writes each default to the storage and to its store, so that the running screens and the next
 * start agree.
 */
function addDefaultSettings() {
  storage.addStoreReview(STORE_REVIEW);
  useStoreCounterSettings.getState().setCounterSettings(defaultCounterSettings);
  storage.addCounterSettings(defaultCounterSettings);
  useStorePlayers.getState().setCustomizedPlayers(defaultPlayers);
  storage.addPlayers(defaultPlayers);

  const settings = isDarkModeSupported()
    ? defaultGlobalSettingsForModernOS
    : defaultGlobalSettingsForLegacyOS;
  storage.addGlobalSettings(settings);
  useStoreGlobalSettings.getState().setGlobalSettings(settings);
  // The UI store keeps values derived from the settings, which setting the global settings store
  // alone does not show to be updated here, so they are set one by one.
  const ui = useStoreUI.getState();
  ui.setBackgroundLabel(drawnBackground(settings.backgroundSlug));
  ui.setBackgroundIntensity(settings.backgroundIntensity);
  // "system" is not a mode that can be drawn, so it is replaced by the device's present scheme.
  ui.setMode(settings.mode === "system" ? getColorScheme() : settings.mode);
  console.log("default settings added");
}

function clearStorage() {
  // Emptying the storage does not by itself touch values already held in memory, hence the store
  // calls that follow.
  storage.clearAll();
  useStorePlayers.getState().setCustomizedPlayers(defaultPlayers);
  useStoreGlobalSettings.getState().setGlobalSettings(defaultGlobalSettingsForModernOS);
  useStoreCounterSettings.getState().setCounterSettings(defaultCounterSettings);
  // Without a current game the tooltips of the history draw nothing.
  useStoreCounter.getState().setCurrentGame(null);
  console.log("storage cleared");
}

/** What the buttons of the data bar do, by their titles. */
export const debugActions = {
  keys: () => console.log(storage.getAllKeys()),
  default: addDefaultSettings,
  clear: clearStorage,
  // This one reads the storage and the next one the store in memory; printing both shows whether
  // they agree. The two actions for games form the same kind of pair.
  playersKV: () => console.log(storage.getPlayers()),
  playersZ: () => console.log(useStorePlayers.getState().customizedPlayers),
  // Turned into indented text, so nested values are printed in full rather than shortened by the
  // console.
  counterSettingsZ: () =>
    console.log(JSON.stringify(useStoreCounterSettings.getState().counterSettings, null, 2)),
  gamesKV: () => console.log(storage.getAllGames()),
  gamesZ: () => console.log(useStoreGames.getState().games),
  historyGamesZ: () => console.log(useStoreHistoryGames.getState().historyGames),
  separator: AddSeparatorInTerminal,
};
