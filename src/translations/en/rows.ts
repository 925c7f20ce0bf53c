/** What a screen reader says for rows that are labelled with pictures. */
export const rows = {
  Coins: "Coins",
};
