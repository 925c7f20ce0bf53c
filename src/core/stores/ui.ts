/*
 * Keeps what the interface is drawn with at the moment. The plain setters change this store alone,
 * while the two update methods read the global setting, step to the value after it, store that
 * through changeSettings and then show it here. A background setting of "random" stays so in the
 * settings, and a concrete pattern is picked for display.
 */
import { create } from "zustand";
import {
  backgroundIntensities,
  backgroundSlugs,
  defaultGlobalSettings,
  defaultGlobalSettingsForLegacyOS,
} from "@/core/constants";
import { compareTexts, t } from "@/core/language";
import type { BackgroundIntensity, BackgroundSlug, ThemeMode } from "@/core/records";
import { changeSettings, following, useStoreGlobalSettings } from "./globalSettings";

type UIStore = {
  mode: ThemeMode;
  /** The font family of outlined texts once its files are loaded. */
  skFont: string | null;
  /** The pattern drawn; "random" only until the settings are loaded. */
  backgroundLabel: BackgroundSlug;
  backgroundIntensity: BackgroundIntensity;
  keyboardVisible: boolean;
  setMode: (mode: ThemeMode) => void;
  setSkFont: (skFont: string | null) => void;
  setBackgroundLabel: (backgroundLabel: BackgroundSlug) => void;
  setBackgroundIntensity: (backgroundIntensity: BackgroundIntensity) => void;
  setKeyboardVisible: (keyboardVisible: boolean) => void;
  /** Both step to the next value and save the setting. */
  updateBackgroundLabel: () => void;
  updateBackgroundIntensity: () => void;
};

export const useStoreUI = create<UIStore>()((set) => ({
  mode: defaultGlobalSettingsForLegacyOS.mode,
  skFont: null,
  backgroundLabel: defaultGlobalSettings.backgroundSlug,
  backgroundIntensity: defaultGlobalSettings.backgroundIntensity,
  keyboardVisible: false,
  setMode: (mode) => set({ mode }),
  setSkFont: (skFont) => set({ skFont }),
  setBackgroundLabel: (backgroundLabel) => set({ backgroundLabel }),
  setBackgroundIntensity: (backgroundIntensity) => set({ backgroundIntensity }),
  setKeyboardVisible: (keyboardVisible) => set({ keyboardVisible }),
  updateBackgroundLabel: () => {
    // Steps from the setting, not from the pattern on display: under "random" the two differ, and
    // the next step would start from whichever pattern was picked.
    const { backgroundSlug } = useStoreGlobalSettings.getState().globalSettings;
    // Sorted anew at each call, because the names depend on the language and on the texts loaded
    // by then.
    const next = following(slugsByName(), backgroundSlug);
    changeSettings({ backgroundSlug: next });
    set({ backgroundLabel: drawnBackground(next) });
  },
  updateBackgroundIntensity: () => {
    const { backgroundIntensity } = useStoreGlobalSettings.getState().globalSettings;
    const next = following(backgroundIntensities, backgroundIntensity);
    changeSettings({ backgroundIntensity: next });
    // Unlike the background, an intensity needs no translation into something drawable, so the
    // same value is stored and shown.
    set({ backgroundIntensity: next });
  },
}));

const randomBackgroundLabel = (): BackgroundSlug => {
  // Without this filter "random" could pick itself, and no pattern would be known to draw.
  const patterns = backgroundSlugs.filter((slug) => slug !== "random");
  // Math.random() stays below 1, so the index ends at length - 1: with 4 patterns, 0.99 gives 3.
  return patterns[Math.floor(Math.random() * patterns.length)]!;
};

/** The pattern that a setting draws. */
export const drawnBackground = (setting: BackgroundSlug) =>
  setting === "random" ? randomBackgroundLabel() : setting;

/** In the alphabetical order that the user reads. */
const slugsByName = () =>
  backgroundSlugs
    .map((slug) => ({ slug, name: t(`settings.background.${slug}`) }))
    .sort((a, b) => compareTexts(a.name, b.name))
    .map(({ slug }) => slug);
