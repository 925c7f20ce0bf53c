import { useEffect } from "react";
import { loadCounterSettings, loadFavourites, loadGlobalSettings, loadPlayers } from "./loaders";
import type { GameRecord, PlayerRecord } from "./records";
import { getGames, storage } from "./storage";
import { useStoreCounter, useStoreGames, useStoreHistoryGames } from "./stores";

/** What another tab of the browser saves counts in this one too, before this one writes over it. */
export const useOtherTabs = () => {
  useEffect(() => storage.onChangeElsewhere(takeOver), []);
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
  const gameKeys = keys.filter((key) => !(key in loaders));
  if (gameKeys.length > 0) takeOverGames(gameKeys);
}

function takeOverGames(keys: string[]) {
  const changed = new Set(keys);
  const { games, setGames } = useStoreGames.getState();
  const all = [...getGames(keys), ...games.filter(({ id }) => !changed.has(id))];
  setGames(all);
  useStoreHistoryGames.getState().setHistoryGames(all);

  const { currentGame, currentPlayers } = useStoreCounter.getState();
  if (currentGame && !changed.has(currentGame.id)) return;
  const stored = all.find(({ id }) => id === currentGame?.id);
  const game = stored && currentGame ? waitingAs(currentGame, stored) : (all[0] ?? null);
  // Not by setCurrentGame, which would first save the points in hand over the other tab's turns.
  useStoreCounter.setState({
    currentGame: game,
    currentPlayers: game ? withPointsInHand(game.players, currentPlayers) : [],
  });
}

/** Resumed in another tab, a game doesn't run here as well: its clocks would tick twice. */
const waitingAs = (current: GameRecord, stored: GameRecord): GameRecord =>
  stored.status && !current.status && stored.settings.durationCalculationValue
    ? { ...stored, status: false }
    : stored;

const withPointsInHand = (players: PlayerRecord[], live: PlayerRecord[]) =>
  players.map((player) => ({
    ...player,
    points: live.find(({ uuid }) => uuid === player.uuid)?.points ?? 0,
  }));
