import Constants from "expo-constants";
import { osVersion } from "expo-device";
import { getLocales } from "expo-localization";
import type { PreferredLocale } from "./device.types";

export const systemVersion = (): string | undefined => osVersion ?? undefined;

/** Undefined: the system's version tells. */
export const hasSystemDarkMode = (): boolean | undefined => undefined;

export const applicationVersion = (): string => Constants.expoConfig?.version ?? "";

/** The user's languages, the favourite first. */
export const preferredLocales = (): PreferredLocale[] => getLocales();

/** Applications speak the device's language anyway. */
export const setPageLanguage = (_language: string) => {};
