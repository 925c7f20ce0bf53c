/** In memory, and full where a browser's storage is. */
const capacity = 5_000_000;
const texts = new Map();
let used = 0;

const remove = (key) => {
  if (texts.has(key)) used -= key.length + texts.get(key).length;
  return texts.delete(key);
};

exports.Storage = {
  getItemSync: (key) => texts.get(key) ?? null,
  setItemSync: (key, text) => {
    const former = texts.get(key);
    const growth = former === undefined ? key.length + text.length : text.length - former.length;
    if (used + growth > capacity) throw new Error("The storage is full");
    used += growth;
    texts.set(key, text);
  },
  removeItemSync: remove,
  getAllKeysSync: () => [...texts.keys()],
  clearSync: () => {
    for (const key of texts.keys()) remove(key);
    return true;
  },
};
