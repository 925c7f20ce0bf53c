/*
 * Describes one game's sheet as data: seven pictured rows, a drawn total and the component that
 * adds the symbols. Rows 1 to 4 share one label and differ only by picture; the style lists the
 * same indexes for three-digit input, so moving a row means changing both.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { totalPath } from "./paths";
import { SkyminesSheet } from "./Sheet";
import { style } from "./style";

export const skymines: GameSheet = {
  style,
  total: drawing(totalPath, 20, 30, 0.58),
  items: [
    picture(require("../../../../assets/games/skymines/item-0.png"), 0.75, "Money"),
    picture(require("../../../../assets/games/skymines/item-1.png"), 0.8, "Company"),
    picture(require("../../../../assets/games/skymines/item-2.png"), 0.8, "Company"),
    picture(require("../../../../assets/games/skymines/item-3.png"), 0.8, "Company"),
    picture(require("../../../../assets/games/skymines/item-4.png"), 0.75, "Company"),
    picture(require("../../../../assets/games/skymines/item-5.png"), 0.7, "Helium"),
    picture(require("../../../../assets/games/skymines/item-6.png"), 0.85, "Research"),
  ],
  Sheet: SkyminesSheet,
};
