/** For the content of a scroll view: browsers would take what reaches beyond its end for more of it. */
export const atScrollEnds = { overflow: "hidden" } as const;
