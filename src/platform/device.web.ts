import Constants from "expo-constants";
import type { PreferredLocale } from "./device.types";

export const systemVersion = (): string | undefined => undefined;

export const hasSystemDarkMode = (): boolean | undefined => true;

export const applicationVersion = (): string => Constants.expoConfig?.version ?? "";

export const preferredLocales = (): PreferredLocale[] =>
  navigator.languages.map((languageTag) => ({
    languageTag,
    languageCode: languageTag.split("-")[0] || null,
  }));

/** Screen readers speak in the page's language, and Chinese and Japanese letters take its shapes. */
export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language;
};
