import { create } from "zustand";
import type { GameRecord } from "@/core/records";

type HistoryGamesStore = {
  historyGames: GameRecord[];
  setHistoryGames: (historyGames: GameRecord[]) => void;
};

/** The games that the history shows, before its search. */
export const useStoreHistoryGames = create<HistoryGamesStore>()((set) => ({
  historyGames: [],
  setHistoryGames: (historyGames) => set({ historyGames }),
}));
