import { AppState } from "react-native";

/** Follows the application to the background and back, and tells each turn once. */
const watch = (listener: () => void, wanted: "left" | "returned") => {
  let isAway = AppState.currentState === "background";
  const subscription = AppState.addEventListener("change", (state) => {
    // "inactive" is a passing state, as under a notification.
    if (state !== "background" && state !== "active") return;
    const wasAway = isAway;
    isAway = state === "background";
    if (isAway !== wasAway && isAway === (wanted === "left")) listener();
  });
  return () => subscription.remove();
};

/** Each returns what removes the listener. */
export const onLeaveApplication = (listener: () => void) => watch(listener, "left");
export const onReturnToApplication = (listener: () => void) => watch(listener, "returned");
