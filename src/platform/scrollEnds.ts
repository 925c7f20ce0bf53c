/** For the content of a scroll view: what reaches beyond its ends shows while it is pulled past them. */
export const atScrollEnds = {};
