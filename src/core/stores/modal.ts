import { create } from "zustand";
import { t } from "@/core/language";
import type { GameRecord } from "@/core/records";
import { onSaveFailure } from "@/core/savedTexts";
import { keyValueStore } from "@/platform/keyValueStore";

export type AlertRequest = {
  title: string;
  subtitle?: string;
  /** With it the alert asks Yes or No, and Yes runs it. */
  onConfirmPress?: () => void;
  onCancelPress?: () => void;
  /** A colour family of the theme. */
  color?: string;
};
export type HelpRequest = { title: string; text: string };
export type InfoRequest = { title: string; subtitle: string };
export type QrCodeRequest = { game: GameRecord };

export type ModalType = "alert" | "help" | "games" | "qrCode" | "camera" | "info";

/** Writes a field of the game form on screen. */
export type SetFormValue = (field: "gameNameValue", value: string) => void;

type ModalStore = {
  type: ModalType | undefined;
  visible: boolean;
  /** Counts the openings, so that an answer closes only the dialog to which it was given. */
  requestId: number;
  propsAlert: AlertRequest;
  propsHelp: HelpRequest;
  propsInfo: InfoRequest;
  propsQrCode: QrCodeRequest | undefined;
  setValue: SetFormValue | undefined;
  openModalAlert: (request: AlertRequest) => void;
  openModalHelp: (request: HelpRequest) => void;
  openModalInfo: (request: InfoRequest) => void;
  openModalQrCode: (request: QrCodeRequest) => void;
  openModalGames: () => void;
  openModalCamera: () => void;
  setSetValue: (setValue: SetFormValue | undefined) => void;
  /** Given a request's number, closes the dialog only while it still shows that request. */
  closeModal: (requestId?: number) => void;
};

const noRequests = {
  propsAlert: { title: "", subtitle: "" },
  propsHelp: { title: "", text: "" },
  propsInfo: { title: "", subtitle: "" },
};

/** The one dialog over the screen; opening another replaces it. */
export const useStoreModal = create<ModalStore>()((set, get) => {
  const open = (type: ModalType, request: Partial<ModalStore> = {}) =>
    set({ type, visible: true, requestId: get().requestId + 1, ...request });

  return {
    type: undefined,
    visible: false,
    requestId: 0,
    ...noRequests,
    propsQrCode: undefined,
    setValue: undefined,
    openModalAlert: (propsAlert) => open("alert", { propsAlert }),
    openModalHelp: (propsHelp) => open("help", { propsHelp }),
    openModalInfo: (propsInfo) => open("info", { propsInfo }),
    openModalQrCode: (propsQrCode) => open("qrCode", { propsQrCode }),
    openModalGames: () => open("games"),
    openModalCamera: () => open("camera"),
    setSetValue: (setValue) => set({ setValue }),
    closeModal: (requestId = get().requestId) => {
      if (requestId === get().requestId) set({ type: undefined, visible: false, ...noRequests });
    },
  };
});

const tellOfLostSaves = () =>
  useStoreModal.getState().openModalAlert({
    title: t("Modal.title.Error"),
    subtitle: t("Modal.subtitle.UnableToSaveGames"),
  });

onSaveFailure(tellOfLostSaves);
if (!keyValueStore.isLasting) tellOfLostSaves();
