import { type FontSource, loadAsync } from "expo-font";

/** Makes a face usable under a family name. */
export const loadFontFace = (name: string, source: FontSource) => loadAsync(name, source);

/** A phone draws only with faces that were loaded before. */
export const offerFontFace: ((name: string, source: FontSource) => void) | undefined = undefined;
