/*
 * Describes a sheet of five picture rows with a drawn logo, an image for the total and a Sheet
 * component that adds the clouds. It has two images behind it, one as the background and one for
 * the grid. The style lists rows 1, 2 and 3 for the minus key, so the item order matters.
 */
import { drawing, ornament, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { logoPath } from "./paths";
import { SeaOfCloudsSheet } from "./Sheet";
import { style } from "./style";

export const seaOfClouds: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/sea-of-clouds.jpg"),
  grid: require("../../../../assets/games/_shared/backgroundScoreSheet/sea-of-clouds.jpg"),
  logo: drawing(logoPath, 81, 100, 0.65),
  total: ornament(require("../../../../assets/games/_shared/sigma/sea-of-clouds.png"), 0.85),
  items: [
    picture(require("../../../../assets/games/sea-of-clouds/item-0.png"), 0.85, "Rum"),
    picture(require("../../../../assets/games/sea-of-clouds/item-1.png"), 0.85, "Relics"),
    picture(require("../../../../assets/games/sea-of-clouds/item-2.png"), 0.85, "Objects"),
    picture(require("../../../../assets/games/sea-of-clouds/item-3.png"), 0.85, "Pirates"),
    picture(require("../../../../assets/games/sea-of-clouds/item-4.png"), 0.85, "Coins"),
  ],
  Sheet: SeaOfCloudsSheet,
};
