import { useEffect } from "react";
import { loadCounterSettings, loadFavourites, loadGlobalSettings, loadPlayers } from "./loaders";
import { onChangeElsewhere } from "./savedTexts";
import { gameIdsOf } from "./storage";
import { useStoreCounter } from "./stores";

/** What another tab of the browser saves counts in this one too. */
export const useOtherTabs = () => {
  useEffect(() => onChangeElsewhere(takeOver), []);
};

const loaders: Record<string, () => void> = {
  globalSettings: loadGlobalSettings,
  counterSettings: loadCounterSettings,
  customizedPlayers: loadPlayers,
  favourites: loadFavourites,
};

/** Given the keys whose texts are other ones now. */
export function takeOver(keys: string[]) {
  for (const key of keys) loaders[key]?.();
  const gameIds = gameIdsOf(keys);
  if (gameIds.length > 0) useStoreCounter.getState().takeOverGames(gameIds);
}
