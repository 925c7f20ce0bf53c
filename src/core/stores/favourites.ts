/*
 * Keeps the starred slugs in memory only; setting them replaces the whole list.
 */
import { create } from "zustand";

type FavouritesStore = {
  /** Slugs of catalogue games. */
  favourites: string[];
  setFavourites: (favourites: string[]) => void;
};

export const useStoreFavourites = create<FavouritesStore>()((set) => ({
  favourites: [],
  setFavourites: (favourites) => set({ favourites }),
}));
