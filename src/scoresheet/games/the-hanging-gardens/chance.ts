/** A number from 0 to 1 that looks drawn at random, yet is the same each time for the same words. */
export function chance(...words: unknown[]) {
  let seed = 7;
  for (const letter of words.join(" ")) seed = Math.imul(seed ^ letter.charCodeAt(0), 0x01000193);
  seed = Math.imul(seed ^ (seed >>> 15), 0x2c1b3c6d);
  return ((seed ^ (seed >>> 13)) >>> 0) / 2 ** 32;
}
