import { useEffect, useState } from "react";
import { useStoreUI } from "@/core/stores";
import { loadFontFace, offerFontFace } from "@/platform/fontFace";
import { type FontFaceName, fontFiles } from "@/platform/fontFiles";
import { iconFiles } from "@/platform/iconFiles";

/** The faces of the interface's own family, by weight. */
export const GeistFonts = {
  100: "Geist-Thin",
  200: "Geist-UltraLight",
  300: "Geist-Light",
  400: "Geist-Regular",
  500: "Geist-Medium",
  600: "Geist-SemiBold",
  700: "Geist-Bold",
  800: "Geist-UltraBlack",
  900: "Geist-Black",
} as const satisfies Record<number, FontFaceName>;

const files = { ...fontFiles, ...iconFiles };
type Face = keyof typeof files;

const allFaces = Object.keys(files) as Face[];
/** What every screen is drawn with. */
const interfaceFaces = [...Object.values(GeistFonts), ...(Object.keys(iconFiles) as Face[])];

const attempts = 3;
const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** A face that fails again and again counts as settled: a plain letter is better than no screen. */
export async function settleFace(name: string, load: () => Promise<void>) {
  for (let attempt = 1; ; attempt++) {
    try {
      return await load();
    } catch (error) {
      if (attempt === attempts) return console.error(`The font ${name} could not be loaded.`, error);
      await pause(200 * attempt);
    }
  }
}

const settled = new Map<Face, Promise<void>>();

function settle(name: Face) {
  const face = settled.get(name) ?? settleFace(name, () => loadFontFace(name, files[name]));
  settled.set(name, face);
  return face;
}

const settleAll = (names: Face[]) => Promise.all(names.map(settle));

/**
 * True once every packaged face is usable, so that no score sheet is ever drawn in a wrong one. A browser
 * fetches the score sheets' faces when they are first needed, and draws their texts then.
 */
export function useFontsLoaded() {
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => {
    settleAll(offerFontFace ? interfaceFaces : allFaces).then(() => setIsLoaded(true));
    for (const name of allFaces) if (!settled.has(name)) offerFontFace?.(name, files[name]);
  }, []);
  return isLoaded;
}

/** The family of outlined texts, null until its faces are loaded. */
export function useSkFont() {
  const skFont = useStoreUI((state) => state.skFont);
  useEffect(() => {
    settleAll(interfaceFaces).then(() => useStoreUI.getState().setSkFont("Geist"));
  }, []);
  return skFont;
}
