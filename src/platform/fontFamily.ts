/** Phones draw letters that a face lacks in the system's own font. */
export const withSystemFont = (face: string) => face;
