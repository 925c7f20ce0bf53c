import { useRef } from "react";

/** Ignores touches while what was touched still moves. */
export function useBriefLock() {
  const isLocked = useRef(false);

  return (duration: number, action: () => void) => {
    if (isLocked.current) return;
    isLocked.current = true;
    setTimeout(() => {
      isLocked.current = false;
    }, duration);
    action();
  };
}
