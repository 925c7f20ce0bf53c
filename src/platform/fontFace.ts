import { type FontSource, loadAsync } from "expo-font";

/** Makes a face usable under a family name. */
export const loadFontFace = (name: string, source: FontSource) => loadAsync(name, source);

/** Whether text that is already drawn changes to its face when that arrives. */
export const textFollowsFonts = false;
