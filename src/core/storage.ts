import { keyValueStore } from "@/platform/keyValueStore";
import type { KeyValueStore } from "@/platform/keyValueStore.types";
import {
  type CounterSettings,
  type DefaultPlayerEntry,
  type GameRecord,
  type GlobalSettings,
  isGameRecord,
  isObject,
  type StoreReviewMark,
  withoutPendingPoints,
} from "./records";

/* Saving: a failed save must never stop the game, nor pass unnoticed */

const failureListeners = new Set<() => void>();
let isFailing = false;

/** Tells of the first failed save, and again only after one has worked in between. */
export const onSaveFailure = (listener: () => void) => {
  failureListeners.add(listener);
  return () => failureListeners.delete(listener);
};

const guarded = (save: () => void): boolean => {
  try {
    save();
    isFailing = false;
    return true;
  } catch (error) {
    if (!isFailing) {
      isFailing = true;
      console.error("A save failed", error);
      for (const listener of failureListeners) listener();
    }
    return false;
  }
};

export const storage: KeyValueStore = {
  ...keyValueStore,
  set: (key, text) => {
    guarded(() => keyValueStore.set(key, text));
  },
};

/* Reading: what can't be read counts as missing, and stays stored */

const decode = (text: string | null): unknown => {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
};

const readRecord = (key: string) => {
  const value = decode(storage.getString(key));
  return isObject(value) ? value : null;
};

const readList = (key: string) => {
  const value = decode(storage.getString(key));
  return Array.isArray(value) ? value : null;
};

const write = (key: string, value: object) => storage.set(key, JSON.stringify(value));

/* Settings and lists */

export const getGlobalSettings = () => {
  const settings = readRecord("globalSettings");
  return isObject(settings?.fieldsVisible) ? (settings as GlobalSettings) : null;
};
export const addGlobalSettings = (settings: GlobalSettings) => write("globalSettings", settings);
export const removeGlobalSettings = () => storage.delete("globalSettings");

export const getCounterSettings = () => readRecord("counterSettings") as CounterSettings | null;
export const addCounterSettings = (settings: CounterSettings) => write("counterSettings", settings);
export const removeCounterSettings = () => storage.delete("counterSettings");

export const getPlayers = () => readList("customizedPlayers") as DefaultPlayerEntry[] | null;
export const addPlayers = (players: DefaultPlayerEntry[]) => write("customizedPlayers", players);

/** Slugs of starred catalogue games, in the order in which they were starred. */
export const getFavourites = () => readList("favourites") as string[] | null;
export const addFavourites = (slugs: string[]) => write("favourites", slugs);

export const getStoreReview = () => readList("storeReview") as StoreReviewMark[] | null;
export const addStoreReview = (marks: StoreReviewMark[]) => write("storeReview", marks);

/* Games: every key that isn't one of the others' */

const otherKeys = /Settings|version|storeReview|customizedPlayers|favourites/;

const isGameKey = (key: string) => !otherKeys.test(key);

const readGame = (key: string): GameRecord | null => {
  const game = decode(storage.getString(key));
  if (!isGameRecord(game)) return null;
  const players = withoutPendingPoints(game.players);
  return game.id === key && players === game.players ? game : { ...game, id: key, players };
};

export const addStoredGame = (game: GameRecord) => write(game.id, game);

/** All or nothing: on a failure the former texts come back and the answer is false. */
export const addStoredGames = (games: GameRecord[]): boolean => {
  const formerTexts = new Map<string, string | null>();
  return guarded(() => {
    try {
      keyValueStore.together(() => {
        for (const game of games) {
          if (!formerTexts.has(game.id)) formerTexts.set(game.id, keyValueStore.getString(game.id));
          keyValueStore.set(game.id, JSON.stringify(game));
        }
      });
    } catch (error) {
      restore(formerTexts);
      throw error;
    }
  });
};

/** What shrinks goes first, so that the former texts fit again without any game ever being gone. */
const restore = (texts: Map<string, string | null>) => {
  const length = (text: string | null) => text?.length ?? 0;
  const steps = Array.from(texts, ([key, text]) => ({
    key,
    text,
    growth: length(text) - length(keyValueStore.getString(key)),
  })).sort((a, b) => a.growth - b.growth);
  for (const { key, text } of steps) {
    if (text === null) keyValueStore.delete(key);
    else keyValueStore.set(key, text);
  }
};

/** The readable games under these keys, the last updated first. */
export const getGames = (keys: string[]): GameRecord[] => {
  const dated: { game: GameRecord; instant: number }[] = [];
  for (const key of keys.filter(isGameKey)) {
    const game = readGame(key);
    if (game) dated.push({ game, instant: Date.parse(game.updatedAt) });
  }
  return dated.sort((a, b) => b.instant - a.instant).map(({ game }) => game);
};

export const getAllGames = () => getGames(storage.getAllKeys());

export const removeStoredGameById = (id: string) => storage.delete(id);
export const removeStoredGamesByIds = (ids: string[]) =>
  storage.together(() => ids.forEach(removeStoredGameById));
export const removeStoredGames = () => removeStoredGamesByIds(storage.getAllKeys().filter(isGameKey));

/* The whole store */

export const getAllKeys = () => storage.getAllKeys();
export const clearAll = () => storage.clearAll();
