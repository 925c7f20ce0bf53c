import { Asset } from "expo-asset";
import type { FontSource } from "expo-font";

/** Makes a face usable under a family name. */
export async function loadFontFace(name: string, source: FontSource) {
  const address = typeof source === "string" ? source : Asset.fromModule(source as number).uri;
  const face = new FontFace(name, `url(${JSON.stringify(address)})`);
  document.fonts.add(await face.load());
}

/** Whether text that is already drawn changes to its face when that arrives. */
export const textFollowsFonts = true;
