import { useEffect, useState } from "react";
import { useStoreUI } from "@/core/stores";
import { loadFontFace, textFollowsFonts } from "@/platform/fontFace";
import { type FontFaceName, fontFiles } from "@/platform/fontFiles";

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

const GeistFontsArray: FontFaceName[] = Object.values(GeistFonts);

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

const settled = new Map<FontFaceName, Promise<void>>();

function settle(name: FontFaceName) {
  const face = settled.get(name) ?? settleFace(name, () => loadFontFace(name, fontFiles[name]));
  settled.set(name, face);
  return face;
}

const settleAll = (names: FontFaceName[]) => Promise.all(names.map(settle));

const allFaces = Object.keys(fontFiles) as FontFaceName[];

/**
 * True once every packaged face is usable, so that no score sheet is ever drawn in a wrong one. A browser
 * mends that by itself, so there the first screen waits for the interface's own faces only.
 */
export function useFontsLoaded() {
  const [isLoaded, setIsLoaded] = useState(false);
  useEffect(() => {
    settleAll(textFollowsFonts ? GeistFontsArray : allFaces).then(() => setIsLoaded(true));
  }, []);
  useEffect(() => {
    if (isLoaded) settleAll(allFaces);
  }, [isLoaded]);
  return isLoaded;
}

/** The family of outlined texts, null until its faces are loaded. */
export function useSkFont() {
  const skFont = useStoreUI((state) => state.skFont);
  useEffect(() => {
    settleAll(GeistFontsArray).then(() => useStoreUI.getState().setSkFont("Geist"));
  }, []);
  return skFont;
}
