import type { KeyValueStore } from "./keyValueStore.types";

/** Other pages of the same origin share the browser's storage; their keys are never touched. */
const prefix = "pentarvo:";

const getAllKeys = () =>
  Object.keys(localStorage)
    .filter((key) => key.startsWith(prefix))
    .map((key) => key.slice(prefix.length));

export const keyValueStore: KeyValueStore = {
  getString: (key) => localStorage.getItem(prefix + key),
  set: (key, text) => localStorage.setItem(prefix + key, text),
  delete: (key) => localStorage.removeItem(prefix + key),
  getAllKeys,
  clearAll: () => {
    for (const key of getAllKeys()) localStorage.removeItem(prefix + key);
  },
  together: (changes) => changes(),
};
