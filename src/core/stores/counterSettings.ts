/*
 * Holds the counter settings in memory, starting from the defaults; setting them replaces the
 * whole object and writes nothing to storage.
 */
import { create } from "zustand";
import { defaultCounterSettings } from "@/core/constants";
import type { CounterSettings } from "@/core/records";

type CounterSettingsStore = {
  counterSettings: CounterSettings;
  setCounterSettings: (counterSettings: CounterSettings) => void;
};

/** The settings offered to every new game. */
export const useStoreCounterSettings = create<CounterSettingsStore>()((set) => ({
  counterSettings: defaultCounterSettings,
  setCounterSettings: (counterSettings) => set({ counterSettings }),
}));
