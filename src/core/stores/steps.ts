import { create } from "zustand";

type StepsStore = {
  /** The current step, counted from 0. */
  index: number;
  nextIndex: () => void;
  prevIndex: () => void;
  setIndex: (index: number) => void;
};

const createSteps = () =>
  create<StepsStore>()((set, get) => ({
    index: 0,
    nextIndex: () => set({ index: get().index + 1 }),
    prevIndex: () => {
      if (get().index > 0) set({ index: get().index - 1 });
    },
    setIndex: (index) => set({ index }),
  }));

/** The steps of the counter's tutorial and of the tours of two screens. */
export const useStoreTutorial = createSteps();
export const useStoreTooltipsHistory = createSteps();
export const useStoreTooltipsCharts = createSteps();
