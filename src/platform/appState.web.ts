/** Follows the page into the background, to its end and back, and tells each turn once. */
const watch = (listener: () => void, wanted: "left" | "returned") => {
  let isAway = document.hidden;
  const follow = (event: Event) => {
    const wasAway = isAway;
    isAway = event.type === "pagehide" || document.hidden;
    if (isAway !== wasAway && isAway === (wanted === "left")) listener();
  };
  document.addEventListener("visibilitychange", follow);
  window.addEventListener("pagehide", follow);
  window.addEventListener("pageshow", follow);
  return () => {
    document.removeEventListener("visibilitychange", follow);
    window.removeEventListener("pagehide", follow);
    window.removeEventListener("pageshow", follow);
  };
};

/** Each returns what removes the listener. */
export const onLeaveApplication = (listener: () => void) => watch(listener, "left");
export const onReturnToApplication = (listener: () => void) => watch(listener, "returned");
