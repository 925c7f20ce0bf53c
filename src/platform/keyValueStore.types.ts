/** A persistent store of texts; every call is done when it returns. */
export type KeyValueStore = {
  getString(key: string): string | null;
  /** Throws when the text can't be stored; the former one then stays. */
  set(key: string, text: string): void;
  delete(key: string): void;
  getAllKeys(): string[];
  clearAll(): void;
};
