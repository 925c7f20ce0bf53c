import { create } from "zustand";
import { defaultGlobalSettings } from "@/core/constants";
import type { GlobalSettings } from "@/core/records";
import { addGlobalSettings } from "@/core/storage";

type GlobalSettingsStore = {
  globalSettings: GlobalSettings;
  setGlobalSettings: (globalSettings: GlobalSettings) => void;
};

/** The user's preferences. */
export const useStoreGlobalSettings = create<GlobalSettingsStore>()((set) => ({
  globalSettings: defaultGlobalSettings,
  setGlobalSettings: (globalSettings) => set({ globalSettings }),
}));

/** Applies some preferences at once and saves them. */
export const changeSettings = (change: Partial<GlobalSettings>) => {
  const { globalSettings, setGlobalSettings } = useStoreGlobalSettings.getState();
  const changed = { ...globalSettings, ...change };
  setGlobalSettings(changed);
  addGlobalSettings(changed);
};

/** The next of a setting's values: the first again after the last, and after an unknown one. */
export const following = <Value>(values: readonly Value[], value: Value | undefined) =>
  values[(values.indexOf(value as Value) + 1) % values.length]!;
