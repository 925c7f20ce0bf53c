/*
 * Describes one game's sheet as data: a backdrop, two drawings for the logo and the total, and six
 * pictured rows. It names no `Sheet` component of its own, so everything particular to its look
 * has to come from the style and these entries. The six rows follow the same order as the six
 * colours listed in the style.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { logoPath, totalPath } from "./paths";
import { style } from "./style";

export const shakeThatCity: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/shake-that-city.jpg"),
  logo: drawing(logoPath, 100, 44, 0.625),
  total: drawing(totalPath, 100, 39, 0.5),
  items: [
    picture(require("../../../../assets/games/shake-that-city/item-0.png"), 0.85, "Houses"),
    picture(require("../../../../assets/games/shake-that-city/item-1.png"), 0.85, "Shops"),
    picture(require("../../../../assets/games/shake-that-city/item-2.png"), 0.85, "Road"),
    picture(require("../../../../assets/games/shake-that-city/item-3.png"), 0.85, "Parks"),
    picture(require("../../../../assets/games/shake-that-city/item-4.png"), 0.85, "Factories"),
    picture(require("../../../../assets/games/shake-that-city/item-5.png"), 0.85, "OtherPoints"),
  ],
};
