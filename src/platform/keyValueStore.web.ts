import { onReturnToApplication } from "./appState";
import type { KeyValueStore } from "./keyValueStore.types";

/** Other pages of the same origin share the browser's storage; their keys are never touched. */
const prefix = "pentarvo:";

const openStorage = () => {
  try {
    return window.localStorage ?? undefined;
  } catch {
    return undefined;
  }
};

/** What outlasts this page; undefined where the browser blocks site data. */
const lasting = openStorage();

const storedKeys = () =>
  Object.keys(lasting ?? {})
    .filter((key) => key.startsWith(prefix))
    .map((key) => key.slice(prefix.length));

let known: Map<string, string> | undefined;
/**
 * Every text as this tab last read or wrote it: one that differs in storage comes from another tab. They are first
 * read when the start needs them, and not while the page loads: what others save until then would be overwritten.
 */
const texts = () => {
  known ??= new Map(storedKeys().map((key) => [key, lasting?.getItem(prefix + key) ?? ""]));
  return known;
};

/** Reads the texts of these keys, and gives the keys whose text was another one. */
const refresh = (keys: string[]) =>
  keys.filter((key) => {
    if (!lasting) return false;
    const text = lasting.getItem(prefix + key) ?? undefined;
    if (text === texts().get(key)) return false;
    if (text === undefined) texts().delete(key);
    else texts().set(key, text);
    return true;
  });

const getAllKeys = () => [...texts().keys()];

const remove = (key: string) => {
  lasting?.removeItem(prefix + key);
  texts().delete(key);
};

export const keyValueStore: KeyValueStore = {
  isLasting: lasting !== undefined,
  getString: (key) => texts().get(key) ?? null,
  set: (key, text) => {
    lasting?.setItem(prefix + key, text);
    texts().set(key, text);
  },
  delete: remove,
  getAllKeys,
  clearAll: () => getAllKeys().forEach(remove),
  together: (changes) => changes(),
  refresh,
  onChangeElsewhere: (listener) => {
    if (!lasting) return () => {};
    const tell = (keys: string[]) => {
      const changed = refresh(keys);
      if (changed.length > 0) listener(changed);
    };
    const follow = ({ key }: StorageEvent) => {
      if (key?.startsWith(prefix)) tell([key.slice(prefix.length)]);
    };
    window.addEventListener("storage", follow);
    // While the browser has a tab asleep, it tells it nothing.
    const stopWaiting = onReturnToApplication(() => tell([...new Set([...getAllKeys(), ...storedKeys()])]));
    return () => {
      window.removeEventListener("storage", follow);
      stopWaiting();
    };
  },
};
