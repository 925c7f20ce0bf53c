import { t } from "@/core/language";
import { useStoreModal, useStoreToast } from "@/core/stores";
import { processData } from "../compact";
import { storeGames } from "../storeGames";

/** Stores the games of a code, closes the scanner and tells so; false when the code is not one of ours. */
export function handleScan(text: string): boolean {
  try {
    storeGames(processData(text));
  } catch {
    return false;
  }
  useStoreModal.getState().closeModal();
  useStoreToast.getState().openToast({ text: t("QrCode.import.toastSuccess") });
  return true;
}
