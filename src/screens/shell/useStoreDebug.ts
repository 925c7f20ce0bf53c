import { create } from "zustand";

type ExtraButton = { title: string; onPress: () => void };

type DebugStore = {
  extraButton1: ExtraButton;
  extraButton2: ExtraButton;
  extraButton3: ExtraButton;
  setExtraButton1: (extraButton1: ExtraButton) => void;
  setExtraButton2: (extraButton2: ExtraButton) => void;
  setExtraButton3: (extraButton3: ExtraButton) => void;
};

const noButton: ExtraButton = { title: "", onPress: () => {} };

/** Buttons that a developer adds to the data bar for a while; one without a title is not drawn. */
export const useStoreDebug = create<DebugStore>()((set) => ({
  extraButton1: noButton,
  extraButton2: noButton,
  extraButton3: noButton,
  setExtraButton1: (extraButton1) => set({ extraButton1 }),
  setExtraButton2: (extraButton2) => set({ extraButton2 }),
  setExtraButton3: (extraButton3) => set({ extraButton3 }),
}));
