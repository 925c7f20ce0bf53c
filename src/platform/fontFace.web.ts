import { Asset } from "expo-asset";
import type { FontSource } from "expo-font";

function createFace(name: string, source: FontSource) {
  const address = typeof source === "string" ? source : Asset.fromModule(source as number).uri;
  return new FontFace(name, `url(${JSON.stringify(address)})`);
}

/** In milliseconds: whoever waits for a face any longer is better served with plain letters until it comes. */
const longestWait = 5000;

/** Makes a face usable under a family name. */
export async function loadFontFace(name: string, source: FontSource) {
  const added = createFace(name, source)
    .load()
    .then((face) => document.fonts.add(face));
  await Promise.race([added, new Promise((resolve) => setTimeout(resolve, longestWait))]);
}

/** Lets a face be fetched by the first text that needs it, which is drawn when it is there. */
export const offerFontFace = (name: string, source: FontSource) => {
  document.fonts.add(createFace(name, source));
};
