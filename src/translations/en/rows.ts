/** What a screen reader says for rows that are labelled with pictures. */
export const rows = {
  Barracks: "Barracks",
  Coins: "Coins",
  Districts: "Districts",
  Gardens: "Gardens",
  Houses: "Houses",
  Markets: "Markets",
  Stars: "Stars",
  Stones: "Stones",
  Temples: "Temples",
};
