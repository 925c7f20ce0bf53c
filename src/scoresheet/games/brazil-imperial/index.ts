/*
 * Describes a game with eight pictured rows and a drawn total, leaving the logo unset. The rows
 * rely on the common sheet, as no own component is given.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { totalPath } from "./paths";
import { style } from "./style";

/**
 * The factors from 0.6 to 0.8 are set for each picture, so a replaced picture may need a new one.
 */
export const brazilImperial: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/brazil-imperial.jpg"),
  total: drawing(totalPath, 47, 21, 0.6),
  items: [
    picture(require("../../../../assets/games/brazil-imperial/item-0.png"), 0.75, "Missions"),
    picture(require("../../../../assets/games/brazil-imperial/item-1.png"), 0.75, "Buildings"),
    picture(require("../../../../assets/games/brazil-imperial/item-2.png"), 0.6, "Paintings"),
    picture(require("../../../../assets/games/brazil-imperial/item-3.png"), 0.8, "Army"),
    picture(require("../../../../assets/games/brazil-imperial/item-4.png"), 0.65, "Palaces"),
    picture(require("../../../../assets/games/brazil-imperial/item-5.png"), 0.75, "Explorations"),
    picture(require("../../../../assets/games/brazil-imperial/item-6.png"), 0.75, "Resources"),
    picture(require("../../../../assets/games/brazil-imperial/item-7.png"), 0.8, "Gold"),
  ],
};
