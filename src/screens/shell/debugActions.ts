/*
 * Gathers the developer's actions for looking at and resetting what the application keeps. They
 * run outside React, so they read and set the stores through getState at the moment of the press,
 * and most print to the console.
 */
import { AddSeparatorInTerminal } from "@/components/fields/showErrors";
import {
  defaultCounterSettings,
  defaultGlobalSettingsForModernOS,
  defaultPlayers,
  STORE_REVIEW,
} from "@/core/constants";
import { restoreDefaults } from "@/core/preferences";
import * as storage from "@/core/storage";
import {
  useStoreCounter,
  useStoreCounterSettings,
  useStoreGames,
  useStoreGlobalSettings,
  useStoreHistoryGames,
  useStorePlayers,
} from "@/core/stores";

function addDefaultSettings() {
  storage.addStoreReview(STORE_REVIEW);
  restoreDefaults();
  console.log("default settings added");
}

/**
 * Emptying storage is followed by setting the stores to defaults, as they hold their values in
 * memory.
 */
function clearStorage() {
  useStoreCounter.getState().removeGames();
  storage.clearAll();
  useStorePlayers.getState().setCustomizedPlayers(defaultPlayers);
  useStoreGlobalSettings.getState().setGlobalSettings(defaultGlobalSettingsForModernOS);
  useStoreCounterSettings.getState().setCounterSettings(defaultCounterSettings);
  console.log("storage cleared");
}

/** What the buttons of the data bar do, by their titles. */
export const debugActions = {
  keys: () => console.log(storage.getAllKeys()),
  default: addDefaultSettings,
  clear: clearStorage,
  // Names in KV print what storage holds, names in Z what a store holds; pressing both shows
  // whether they agree.
  playersKV: () => console.log(storage.getPlayers()),
  playersZ: () => console.log(useStorePlayers.getState().customizedPlayers),
  counterSettingsZ: () =>
    console.log(JSON.stringify(useStoreCounterSettings.getState().counterSettings, null, 2)),
  gamesKV: () => console.log(storage.getAllGames()),
  gamesZ: () => console.log(useStoreGames.getState().games),
  historyGamesZ: () => console.log(useStoreHistoryGames.getState().historyGames),
  separator: AddSeparatorInTerminal,
};
