import { useEffect, useState } from "react";
import { useStoreModal } from "@/core/stores";

const interval = 500;
const releases = new Set<() => void>();

/** Ends what every held button repeats, when its finger can no longer be followed. */
export const releaseHeldButtons = () => {
  for (const release of releases) release();
};

/** Repeats the step of a held button, from at once until it is released or a dialog opens. */
export function useHeldButton() {
  const [button] = useState(createHeldButton);
  useEffect(() => button.release, [button]);
  return button;
}

export function createHeldButton() {
  let timer: ReturnType<typeof setInterval> | undefined;

  const release = () => {
    clearInterval(timer);
    timer = undefined;
    releases.delete(release);
  };

  const hold = (step: () => void) => {
    if (timer !== undefined) return;
    const repeat = () => {
      if (useStoreModal.getState().visible) release();
      else step();
    };
    timer = setInterval(repeat, interval);
    releases.add(release);
    repeat();
  };

  return { hold, release };
}
