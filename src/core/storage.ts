import { defaultCounterSettings } from "./constants";
import { mended } from "./mended";
import {
  type CounterSettings,
  type DefaultPlayerEntry,
  type GameRecord,
  type GlobalSettings,
  isDate,
  isGameRecord,
  isObject,
  type StoreReviewMark,
  withoutPendingPoints,
} from "./records";
import {
  areChangedElsewhere,
  getAllKeys,
  getText,
  removeTexts,
  saveText,
  saveTexts,
  saveTextsOrNone,
} from "./savedTexts";

/** Whatever is stored besides games, which have all other keys: "Delete all games" would take one missing here. */
const otherKeys = [
  "globalSettings",
  "counterSettings",
  "customizedPlayers",
  "favourites",
  "storeReview",
  "version",
] as const;
type OtherKey = (typeof otherKeys)[number];

const clocksPrefix = "clocks:";
const clocksKey = (gameId: string) => `${clocksPrefix}${gameId}` as const;

/* Reading: what can't be read counts as missing, and stays stored */

const decode = (text: string | null): unknown => {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
};

const readRecord = (key: OtherKey | ReturnType<typeof clocksKey>) => {
  const value = decode(getText(key));
  return isObject(value) ? value : null;
};

const readList = (key: OtherKey) => {
  const value = decode(getText(key));
  return Array.isArray(value) ? value : null;
};

const write = (key: string, value: object) => saveText(key, JSON.stringify(value));

/* Settings and lists */

export const getGlobalSettings = () => {
  const settings = readRecord("globalSettings");
  return isObject(settings?.fieldsVisible) ? (settings as GlobalSettings) : null;
};
export const addGlobalSettings = (settings: GlobalSettings) => write("globalSettings", settings);

export const getCounterSettings = () => readRecord("counterSettings") as CounterSettings | null;
export const addCounterSettings = (settings: CounterSettings) => write("counterSettings", settings);

export const getPlayers = () => readList("customizedPlayers") as DefaultPlayerEntry[] | null;
export const addPlayers = (players: DefaultPlayerEntry[]) => write("customizedPlayers", players);

/** Slugs of starred catalogue games, in the order in which they were starred. */
export const getFavourites = () => readList("favourites") as string[] | null;
export const addFavourites = (slugs: string[]) => write("favourites", slugs);

export const getStoreReview = () =>
  (readList("storeReview")?.filter(isObject) ?? null) as StoreReviewMark[] | null;
export const addStoreReview = (marks: StoreReviewMark[]) => write("storeReview", marks);

/* Games: every key that isn't one of the others' */

/** Later versions may have further settings. */
const otherKey = new RegExp(["Settings", ...otherKeys].join("|"));
const belongsToGame = (key: string) => !otherKey.test(key);
const isGameKey = (key: string) => belongsToGame(key) && !key.startsWith(clocksPrefix);

/** The games that these keys are about. */
export const gameIdsOf = (keys: string[]) => [
  ...new Set(keys.filter(belongsToGame).map((key) => key.replace(clocksPrefix, ""))),
];

/**
 * What the players' clocks have come to since their game was last saved. A tick writes nothing else, or it could
 * take back a turn that another tab of the browser saves at the same moment.
 */
type Clocks = Pick<GameRecord, "updatedAt"> & { times: Record<string, number> };

const getClocks = (gameId: string) => {
  const clocks = readRecord(clocksKey(gameId));
  return isObject(clocks?.times) && isDate(clocks.updatedAt) ? (clocks as Clocks) : null;
};

const withClocks = (game: GameRecord, clocks: Clocks | null): GameRecord =>
  clocks
    ? {
        ...game,
        updatedAt: clocks.updatedAt,
        players: game.players.map((player) => ({
          ...player,
          time: clocks.times[player.uuid] ?? player.time,
        })),
      }
    : game;

/** Saves how far a player's clock has come, and nothing else of the game. */
export const addClock = ({ id, updatedAt, players }: GameRecord, playerUuid: string) => {
  const time = players.find(({ uuid }) => uuid === playerUuid)?.time ?? 0;
  write(clocksKey(id), { updatedAt, times: { ...getClocks(id)?.times, [playerUuid]: time } });
};

/** A game saved whole has the times of its clocks in it: they go with the same change, or they would come back. */
const textsOf = (games: GameRecord[]) => {
  const texts = new Map<string, string | null>();
  for (const game of games) {
    texts.set(game.id, JSON.stringify(game));
    if (getText(clocksKey(game.id)) !== null) texts.set(clocksKey(game.id), null);
  }
  return texts;
};

const readGame = (key: string): GameRecord | null => {
  const game = decode(getText(key));
  if (!isGameRecord(game)) return null;
  const players = withoutPendingPoints(game.players);
  const settings = mended(game.settings, defaultCounterSettings);
  const isSound = game.id === key && players === game.players && settings === game.settings;
  return isSound ? game : { ...game, id: key, players, settings };
};

export const addStoredGame = (game: GameRecord) => saveTexts(textsOf([game]));

/** All or nothing: on a failure the former games stay and the answer is false. */
export const addStoredGames = (games: GameRecord[]): boolean => saveTextsOrNone(textsOf(games));

/** Whether another tab of the browser has changed the game since this one last read or saved it. */
export const isChangedElsewhere = (gameId: string) => areChangedElsewhere([gameId, clocksKey(gameId)]);

export const lastUpdatedFirst = (games: GameRecord[]): GameRecord[] =>
  games
    .map((game) => ({ game, instant: Date.parse(game.updatedAt) }))
    .sort((a, b) => b.instant - a.instant)
    .map(({ game }) => game);

/** The readable games under these keys, the last updated first. */
const readGames = (keys: string[]): GameRecord[] => {
  const running = new Set(keys.filter((key) => key.startsWith(clocksPrefix)));
  const games = keys.filter(isGameKey).flatMap((key) => {
    const game = readGame(key);
    if (!game) return [];
    return running.has(clocksKey(key)) ? withClocks(game, getClocks(key)) : game;
  });
  return lastUpdatedFirst(games);
};

export const getGames = (ids: string[]) => readGames(ids.flatMap((id) => [id, clocksKey(id)]));
export const getAllGames = () => readGames(getAllKeys());

export const removeStoredGamesByIds = (ids: string[]) =>
  removeTexts(ids.flatMap((id) => [id, clocksKey(id)]));
export const removeStoredGames = () => removeTexts(getAllKeys().filter(belongsToGame));

/* The whole store */

export { clearAll, getAllKeys } from "./savedTexts";
