import { keyValueStore } from "@/platform/keyValueStore";

/* Every stored text by its key. A failed save must never stop the game, pass unnoticed or be forgotten. */

/** What there was no room for: it counts as stored, and is saved as soon as there is room. */
const unsaved = new Map<string, string>();

const failureListeners = new Set<() => void>();
let isFailing = false;
/** Where a text more or less decides, saves fail and succeed in turn: nobody wants to hear of each. */
const pauseBetweenAlerts = 60_000;
let lastAlert = -pauseBetweenAlerts;

/** Tells of the first failed save, and again only after everything has been saved in between. */
export const onSaveFailure = (listener: () => void) => {
  failureListeners.add(listener);
  return () => failureListeners.delete(listener);
};

const tellOfFailure = (error: unknown) => {
  if (isFailing || performance.now() - lastAlert < pauseBetweenAlerts) return;
  isFailing = true;
  lastAlert = performance.now();
  console.error("A save failed", error);
  for (const listener of failureListeners) listener();
};

const settle = (keys: Iterable<string>) => {
  for (const key of keys) unsaved.delete(key);
  isFailing = unsaved.size > 0;
};

const saveLeftovers = () => {
  for (const [key, text] of unsaved) {
    try {
      keyValueStore.set(key, text);
      settle([key]);
    } catch {
      // It waits for more room.
    }
  }
};

export const getText = (key: string) => unsaved.get(key) ?? keyValueStore.getString(key);

export const getAllKeys = () => [...new Set([...keyValueStore.getAllKeys(), ...unsaved.keys()])];

export const saveText = (key: string, text: string) => {
  try {
    keyValueStore.set(key, text);
    settle([key]);
  } catch (error) {
    unsaved.set(key, text);
    tellOfFailure(error);
  }
};

export const removeTexts = (keys: string[]) => {
  keyValueStore.together(() => keys.forEach(keyValueStore.delete));
  settle(keys);
  saveLeftovers();
};

export const clearAll = () => {
  settle(getAllKeys());
  keyValueStore.clearAll();
};

/** All or nothing: on a failure the former texts come back and the answer is false. */
export const saveTexts = (texts: Map<string, string>): boolean => {
  const formerTexts = new Map<string, string | null>();
  try {
    keyValueStore.together(() => {
      for (const [key, text] of texts) {
        formerTexts.set(key, keyValueStore.getString(key));
        keyValueStore.set(key, text);
      }
    });
    settle(texts.keys());
    return true;
  } catch (error) {
    restore(formerTexts);
    tellOfFailure(error);
    return false;
  }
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

/* Other tabs of the browser */

/** Whether another tab has changed one of these texts, which are up to date from then on. */
export const areChangedElsewhere = (keys: string[]) => keyValueStore.refresh(keys).length > 0;

/** Given the keys whose texts another tab has changed. Returns what removes the listener. */
export const onChangeElsewhere = (listener: (keys: string[]) => void) =>
  keyValueStore.onChangeElsewhere((keys) => {
    // What was deleted there stays deleted, and leaves room here.
    settle(keys.filter((key) => keyValueStore.getString(key) === null));
    saveLeftovers();
    listener(keys);
  });
