import { Asset } from "expo-asset";
import type { FontSource } from "expo-font";

function createFace(name: string, source: FontSource) {
  const address = typeof source === "string" ? source : Asset.fromModule(source as number).uri;
  return new FontFace(name, `url(${JSON.stringify(address)})`);
}

/** Makes a face usable under a family name. */
export async function loadFontFace(name: string, source: FontSource) {
  document.fonts.add(await createFace(name, source).load());
}

/** Lets a face be fetched by the first text that needs it, which is drawn when it is there. */
export const offerFontFace = (name: string, source: FontSource) => {
  document.fonts.add(createFace(name, source));
};
