import { Storage } from "expo-sqlite/kv-store";
import type { KeyValueStore } from "./keyValueStore.types";

export const keyValueStore: KeyValueStore = {
  getString: (key) => Storage.getItemSync(key),
  set: (key, text) => Storage.setItemSync(key, text),
  delete: (key) => {
    Storage.removeItemSync(key);
  },
  getAllKeys: () => Storage.getAllKeysSync(),
  clearAll: () => {
    Storage.clearSync();
  },
};
