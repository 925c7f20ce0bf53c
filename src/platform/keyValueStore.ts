import { openDatabaseSync } from "expo-sqlite";
import { SQLiteStorage } from "expo-sqlite/kv-store";
import type { KeyValueStore } from "./keyValueStore.types";

const name = "pentarvo";
const texts = new SQLiteStorage(name);

/** The same connection as that of the texts. */
const database = openDatabaseSync(name);
// A change then waits once for the disk instead of several times.
database.execSync("PRAGMA journal_mode = WAL");

export const keyValueStore: KeyValueStore = {
  isLasting: true,
  getString: (key) => texts.getItemSync(key),
  set: (key, text) => texts.setItemSync(key, text),
  delete: (key) => {
    texts.removeItemSync(key);
  },
  getAllKeys: () => texts.getAllKeysSync(),
  clearAll: () => {
    texts.clearSync();
  },
  together: (changes) => database.withTransactionSync(changes),
  refresh: () => [],
  onChangeElsewhere: () => () => {},
};
