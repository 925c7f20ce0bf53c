/** A persistent store of texts; every call is done when it returns. */
export type KeyValueStore = {
  /** False where nothing outlasts this run, as in a browser that blocks site data. */
  isLasting: boolean;
  getString(key: string): string | null;
  /** Throws when the text can't be stored; the former one then stays. */
  set(key: string, text: string): void;
  delete(key: string): void;
  getAllKeys(): string[];
  clearAll(): void;
  /** Makes many changes at once, which on a phone takes hardly longer than a single one. */
  together(changes: () => void): void;
  /** Reads these texts anew, and tells which ones another tab of the browser has changed. */
  refresh(keys: string[]): string[];
  /** Tells which keys another tab of the browser has changed. Returns what removes the listener. */
  onChangeElsewhere(listener: (keys: string[]) => void): () => void;
};
