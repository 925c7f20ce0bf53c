import { picture } from "../../items";

/** The kinds of land that a game can be played with. A sheet keeps their places in this list. */
export const terrains = [
  picture(require("../../../../assets/games/overboss-a-boss-monster-adventure/terrain-1.png"), 1, "Forests"),
  picture(require("../../../../assets/games/overboss-a-boss-monster-adventure/terrain-2.png"), 1, "Deserts"),
  picture(require("../../../../assets/games/overboss-a-boss-monster-adventure/terrain-3.png"), 1, "Swamps"),
  picture(
    require("../../../../assets/games/overboss-a-boss-monster-adventure/terrain-4.png"),
    1,
    "Volcanoes",
  ),
  picture(
    require("../../../../assets/games/overboss-a-boss-monster-adventure/terrain-5.png"),
    1,
    "Graveyards",
  ),
  picture(require("../../../../assets/games/overboss-a-boss-monster-adventure/terrain-6.png"), 1, "Islands"),
  picture(require("../../../../assets/games/overboss-a-boss-monster-adventure/terrain-7.png"), 1, "Caves"),
  picture(require("../../../../assets/games/overboss-a-boss-monster-adventure/terrain-8.png"), 1, "Snow"),
  picture(require("../../../../assets/games/overboss-a-boss-monster-adventure/terrain-9.png"), 1, "Sweets"),
  picture(
    require("../../../../assets/games/overboss-a-boss-monster-adventure/terrain-10.png"),
    1,
    "Mushrooms",
  ),
];
