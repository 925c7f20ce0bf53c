/*
 * Runs the browser's store on an imitation of localStorage. Each opened page loads its own copy of
 * the store's module, so two pages over one storage behave like two tabs that share saved texts
 * but not what they hold in memory.
 */
import type { KeyValueStore } from "./keyValueStore.types";

/** Like the browser's, with every key as a property of its own. */
class PageStorage {
  /**
   * The store finds its keys with Object.keys, which lists these properties but not the methods,
   * as those sit on the prototype.
   */
  [key: string]: unknown;
  getItem(key: string) {
    return this[key] ?? null;
  }
  setItem(key: string, text: string) {
    this[key] = text;
  }
  removeItem(key: string) {
    delete this[key];
  }
}

/** A page of the browser, as it starts. */
const openPage = (localStorage: () => PageStorage): KeyValueStore => {
  // Must come before the module loads, which looks up the storage just once. A getter can also
  // throw, as a blocking browser does, and configurable lets the next page replace it.
  Object.defineProperty(globalThis, "localStorage", { get: localStorage, configurable: true });
  let store: KeyValueStore | undefined;
  jest.isolateModules(() => {
    store = require("./keyValueStore.web").keyValueStore;
  });
  return store!;
};

test("keys of other pages of the same origin are neither seen nor deleted", () => {
  const storage = new PageStorage();
  storage.setItem("theirs", "kept");
  const page = openPage(() => storage);
  page.set("game", "ours");
  expect(page.getAllKeys()).toEqual(["game"]);
  expect([page.getString("game"), page.getString("theirs")]).toEqual(["ours", null]);
  expect(openPage(() => storage).getString("game")).toBe("ours");
  page.clearAll();
  expect({ ...storage }).toEqual({ theirs: "kept" });
});

test("what another page saves while this one loads is not taken for an old text", () => {
  const storage = new PageStorage();
  // Both modules are loaded before the turn is saved; the second reads its texts only at its first
  // getString, and so finds it.
  const [played, loading] = [openPage(() => storage), openPage(() => storage)];
  played.set("game", "a new turn");
  expect(loading.getString("game")).toBe("a new turn");
});

test("where the browser blocks site data, texts last as long as the page", () => {
  const page = openPage(() => {
    throw new Error("The operation is insecure.");
  });
  page.set("game", "ours");
  expect(page).toMatchObject({ isLasting: false });
  expect([page.getString("game"), page.getAllKeys()]).toEqual(["ours", ["game"]]);
});
