/** What a screen reader says for rows that are labelled with pictures. */
export const rows = {
  Achievements: "Achievements",
  Barracks: "Barracks",
  Coins: "Coins",
  Culture: "Culture",
  Districts: "Districts",
  Gardens: "Gardens",
  Houses: "Houses",
  Markets: "Markets",
  Settlements: "Settlements",
  Stars: "Stars",
  Stones: "Stones",
  Temples: "Temples",
  Territories: "Territories",
  Treasures: "Treasures",
};
