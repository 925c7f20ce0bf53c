/** Runs once the next frame has been drawn, so as not to hold it up; returns how to call it off. */
export const afterFrame = (run: () => void) => {
  let timer: ReturnType<typeof setTimeout>;
  const frame = requestAnimationFrame(() => {
    timer = setTimeout(run);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
};
