/** The row with which a player's row changes places; at the ends, the first and the last shown trade theirs. */
export const rowAbove = (index: number, lastIndex: number) => (index === 0 ? lastIndex : index - 1);
export const rowBelow = (index: number, lastIndex: number) => (index === lastIndex ? 0 : index + 1);
