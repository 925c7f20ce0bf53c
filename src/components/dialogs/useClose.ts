import { useState } from "react";
import { handleHaptics } from "@/core/device";
import { useStoreModal } from "@/core/stores";

/** Closes the dialog that was shown when the view appeared, and never one opened since. */
export function useClose() {
  const [requestId] = useState(() => useStoreModal.getState().requestId);
  return () => {
    handleHaptics();
    useStoreModal.getState().closeModal(requestId);
  };
}
