/** Without idle callbacks, as in Safari, each wait leaves room for a few taps and frames. */
const milliseconds = 200;

/** Waits until nothing else goes on. */
export const whenIdle = () =>
  new Promise<void>((resolve) => {
    if ("requestIdleCallback" in globalThis) requestIdleCallback(() => resolve());
    else setTimeout(resolve, milliseconds);
  });
