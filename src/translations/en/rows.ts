/** What a screen reader says for rows that are labelled with pictures. */
export const rows = {
  CardsAboveAndBelow: "Cards above and below",
  CardsAtTheSides: "Cards at the sides",
  Cave: "Cave",
  Coins: "Coins",
  Trees: "Trees",
};
