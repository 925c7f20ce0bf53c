/** For the content of a scroll view: browsers would take what reaches beyond its end for more of it. */
export const atScrollEnds = { overflow: "hidden" } as const;

/** For a screen whose scroll view grows beyond it with the keyboard: browsers would scroll the screen, too. */
export const staysInPlace = { overflow: "clip" as "hidden" };
