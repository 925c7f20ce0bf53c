import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import { useFocusEffect } from "expo-router";
import { onReturnToApplication } from "./appState";

/** The screen neither dims nor locks while the calling screen is in front, where the device allows it. */
export const useKeepAwake = () => useFocusEffect(keepAwake);

const tag = "counter";

function keepAwake() {
  let isHeld = hold();
  // Browsers let the screen go whenever the page is hidden.
  const removeListener = onReturnToApplication(() => {
    isHeld = hold();
  });
  return () => {
    removeListener();
    isHeld.then((held) => (held ? deactivateKeepAwake(tag) : undefined)).catch(() => {});
  };
}

const hold = () =>
  activateKeepAwakeAsync(tag).then(
    () => true,
    () => false,
  );
