/*
 * Keeps the players on offer in memory, starting from the defaults. The setter replaces the whole
 * list at once and writes nothing to storage.
 */
import { create } from "zustand";
import { defaultPlayers } from "@/core/constants";
import type { DefaultPlayerEntry } from "@/core/records";

type PlayersStore = {
  customizedPlayers: DefaultPlayerEntry[];
  setCustomizedPlayers: (customizedPlayers: DefaultPlayerEntry[]) => void;
};

/** The twelve players offered by the game forms. */
export const useStorePlayers = create<PlayersStore>()((set) => ({
  customizedPlayers: defaultPlayers,
  setCustomizedPlayers: (customizedPlayers) => set({ customizedPlayers }),
}));
