import { keyValueStore } from "./keyValueStore.web";

/** Like the browser's, with every key as a property of its own. */
class PageStorage {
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

test("keys of other pages of the same origin are neither seen nor deleted", () => {
  const page = new PageStorage();
  Object.assign(globalThis, { localStorage: page });
  page.setItem("theirs", "kept");
  keyValueStore.set("game", "ours");
  expect(keyValueStore.getAllKeys()).toEqual(["game"]);
  expect([keyValueStore.getString("game"), keyValueStore.getString("theirs")]).toEqual(["ours", null]);
  keyValueStore.clearAll();
  expect({ ...page }).toEqual({ theirs: "kept" });
});
