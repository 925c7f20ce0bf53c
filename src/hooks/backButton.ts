import { type Href, router, useFocusEffect } from "expo-router";
import { useEffect } from "react";
import { handleHaptics } from "@/core/device";
import { useStoreModal, useStoreModalBottom } from "@/core/stores";
import { onBackButton } from "@/platform/backButton";
import { handlePressExitTutorial } from "./tutorial";

/** While the screen has the focus, back opens the given route. */
export function useBackButtonPrevScreen(path: Href) {
  useFocusEffect(() =>
    onBackButton(() => {
      handleHaptics();
      router.push(path);
      return true;
    }),
  );
}

/** The counter stays alive behind other screens, where back has nothing to do with its tutorial. */
export function useBackButtonExitTutorial() {
  useFocusEffect(exitTutorialOnBack);
}

const exitTutorialOnBack = () =>
  onBackButton(() => {
    handlePressExitTutorial();
    return true;
  });

export function useBackButtonCloseModal() {
  useEffect(
    () =>
      onBackButton(() => {
        handleHaptics();
        useStoreModal.getState().closeModal();
        return true;
      }),
    [],
  );
}

/** While the screen has the focus, a dimmed band with these actions lies over the tab bar. */
export function useModalBottom(handlePressModal: () => void, handlePressTimes: () => void) {
  useFocusEffect(() => {
    const band = useStoreModalBottom.getState();
    band.setHandlePressModal(handlePressModal);
    band.setHandlePressTimes(handlePressTimes);
    band.setShowBottomModal(true);
    return () => {
      band.setShowBottomModal(false);
      band.setHandlePressModal(undefined);
      band.setHandlePressTimes(undefined);
    };
  });
}
