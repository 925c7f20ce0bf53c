import { keyValueStore } from "@/platform/keyValueStore";

/* Every stored text by its key. A failed save must never stop the game, pass unnoticed or be forgotten. */

/** Texts by their keys; null removes one. */
type Changes = Map<string, string | null>;

/** What there was no room for, on a phone removals too: it counts as done, and is done as soon as there is room. */
const unsaved: Changes = new Map();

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
  if (unsaved.size === 0) isFailing = false;
};

const store = (changes: Changes) =>
  keyValueStore.together(() => {
    for (const [key, text] of changes) {
      if (text === null) keyValueStore.delete(key);
      else keyValueStore.set(key, text);
    }
  });

const saveLeftovers = () => {
  if (unsaved.size === 0) return;
  const removals = new Map([...unsaved].filter(([, text]) => text === null));
  const texts = [...unsaved].filter(([, text]) => text !== null);
  // Removals make room. A disk that refuses one refuses all, and there may be thousands.
  for (const changes of [removals, ...texts.map((text) => new Map([text]))]) {
    try {
      store(changes);
      settle(changes.keys());
    } catch {
      // It waits for more room.
    }
  }
};

export const getText = (key: string) => {
  const text = unsaved.get(key);
  return text === undefined ? keyValueStore.getString(key) : text;
};

export const getAllKeys = () =>
  [...new Set([...keyValueStore.getAllKeys(), ...unsaved.keys()])].filter((key) => unsaved.get(key) !== null);

/** What there is no room for counts all the same. */
export const saveTexts = (changes: Changes) => {
  try {
    store(changes);
    settle(changes.keys());
  } catch (error) {
    for (const [key, text] of changes) unsaved.set(key, text);
    tellOfFailure(error);
  }
  saveLeftovers();
};

export const saveText = (key: string, text: string) => saveTexts(new Map([[key, text]]));

export const removeTexts = (keys: string[]) => saveTexts(new Map(keys.map((key) => [key, null])));

export const clearAll = () => {
  settle(unsaved.keys());
  keyValueStore.clearAll();
};

/** All or nothing: on a failure the former texts come back and the answer is false. */
export const saveTextsOrNone = (changes: Changes): boolean => {
  const former: Changes = new Map([...changes.keys()].map((key) => [key, keyValueStore.getString(key)]));
  try {
    store(changes);
    settle(changes.keys());
    return true;
  } catch (error) {
    restore(former);
    tellOfFailure(error);
    return false;
  }
};

/** What shrinks goes first, so that the former texts fit again without any game ever being gone. */
const restore = (texts: Changes) => {
  const length = (text: string | null) => text?.length ?? 0;
  const steps = Array.from(texts, ([key, text]) => {
    const current = keyValueStore.getString(key);
    return { key, text, isBack: current === text, growth: length(text) - length(current) };
  })
    // On a phone all are back already, and a full disk takes none of them again.
    .filter(({ isBack }) => !isBack)
    .sort((a, b) => a.growth - b.growth);
  for (const { key, text } of steps) {
    try {
      store(new Map([[key, text]]));
    } catch {
      // Another tab has taken the room meanwhile.
      if (!unsaved.has(key)) unsaved.set(key, text);
    }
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
