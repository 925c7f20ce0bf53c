/** In memory, and full where a browser's storage is. */
const capacity = 5_000_000;

exports.SQLiteStorage = class {
  texts = new Map();
  used = 0;

  getItemSync(key) {
    return this.texts.get(key) ?? null;
  }

  setItemSync(key, text) {
    const former = this.texts.get(key);
    // A new key costs its own length plus the text's, a known one only the difference: 2
    // characters over 5 give -3.
    const growth = former === undefined ? key.length + text.length : text.length - former.length;
    // Thrown before anything changes, so a refused write leaves the former text and the count
    // intact.
    if (this.used + growth > capacity) throw new Error("The storage is full");
    this.used += growth;
    this.texts.set(key, text);
  }

  removeItemSync(key) {
    if (this.texts.has(key)) this.used -= key.length + this.texts.get(key).length;
    return this.texts.delete(key);
  }

  getAllKeysSync() {
    return [...this.texts.keys()];
  }

  clearSync() {
    this.texts.clear();
    this.used = 0;
    return true;
  }
};
