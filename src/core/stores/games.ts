import { create } from "zustand";
import type { GameRecord } from "@/core/records";

type GamesStore = {
  /** The last changed game first. */
  games: GameRecord[];
  /** Games ticked in the history. */
  selectedGamesId: string[];
  /** The history card turned over; "" when none is. */
  flippedGameId: string;
  setGames: (games: GameRecord[]) => void;
  setSelectedGamesId: (selectedGamesId: string[]) => void;
  setFlippedGameId: (flippedGameId: string) => void;
};

export const useStoreGames = create<GamesStore>()((set) => ({
  games: [],
  selectedGamesId: [],
  flippedGameId: "",
  setGames: (games) => set({ games }),
  setSelectedGamesId: (selectedGamesId) => set({ selectedGamesId }),
  setFlippedGameId: (flippedGameId) => set({ flippedGameId }),
}));
