import { create } from "zustand";

type Action = (() => void) | undefined;

type ModalBottomStore = {
  visible: boolean;
  /** Run when the band is pressed. */
  handlePressModal: Action;
  /** Run by the band's close icon. */
  handlePressTimes: Action;
  setShowBottomModal: (visible: boolean) => void;
  setHandlePressModal: (handlePressModal: Action) => void;
  setHandlePressTimes: (handlePressTimes: Action) => void;
};

/** The dimmed band over the tab bar. */
export const useStoreModalBottom = create<ModalBottomStore>()((set) => ({
  visible: false,
  handlePressModal: () => {},
  handlePressTimes: () => {},
  setShowBottomModal: (visible) => set({ visible }),
  setHandlePressModal: (handlePressModal) => set({ handlePressModal }),
  setHandlePressTimes: (handlePressTimes) => set({ handlePressTimes }),
}));
