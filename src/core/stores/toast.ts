/*
 * Shows one message at a time: a new request replaces the text before it, and closing empties the
 * text too.
 */
import { create } from "zustand";

export type ToastRequest = { text: string };

type ToastStore = {
  visible: boolean;
  props: ToastRequest;
  openToast: (request: ToastRequest) => void;
  closeToast: () => void;
};

/**
 * In milliseconds, as setTimeout takes them.
 */
const shownFor = 2000;

/** The short message over the screen. */
export const useStoreToast = create<ToastStore>()((set, get) => ({
  visible: false,
  props: { text: "" },
  openToast: (props) => {
    set({ visible: true, props });
    setTimeout(() => get().closeToast(), shownFor);
  },
  closeToast: () => set({ visible: false, props: { text: "" } }),
}));
