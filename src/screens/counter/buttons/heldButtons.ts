import { useEffect, useState } from "react";
import { useStoreModal } from "@/core/stores";

const interval = 500;
const releases = new Set<() => void>();

/** Ends what every held button repeats, when its finger can no longer be followed. */
export const releaseHeldButtons = () => {
  for (const release of releases) release();
};

useStoreModal.subscribe(({ visible }) => {
  if (visible) releaseHeldButtons();
});

/** Repeats the step of a held button, from at once until it is released or a dialog opens. */
export function useHeldButton() {
  const [button] = useState(createHeldButton);
  useEffect(() => button.release, [button]);
  return button;
}

function createHeldButton() {
  let timer: ReturnType<typeof setInterval> | undefined;

  const release = () => {
    clearInterval(timer);
    timer = undefined;
    releases.delete(release);
  };

  const hold = (step: () => void) => {
    if (timer !== undefined || useStoreModal.getState().visible) return;
    timer = setInterval(step, interval);
    releases.add(release);
    step();
  };

  return { hold, release };
}
