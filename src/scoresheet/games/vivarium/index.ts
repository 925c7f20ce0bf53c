/*
 * Describes the vivarium sheet: four picture rows between a drawn logo and a drawn total, joined
 * with its style and its plant-covered sheet.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { logoPath, totalPath } from "./paths";
import { VivariumSheet } from "./Sheet";
import { style } from "./style";

/**
 * Four items need four row heights in the style, at indexes 2 to 5 of coeffsHeightLines; the total
 * follows at 6.
 */
export const vivarium: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/vivarium.jpg"),
  logo: drawing(logoPath, 66, 100, 0.65),
  total: drawing(totalPath, 79, 100, 0.55),
  items: [
    picture(require("../../../../assets/games/vivarium/item-0.png"), 0.75, "Creatures"),
    picture(require("../../../../assets/games/vivarium/item-1.png"), 0.75, "Treasures"),
    picture(require("../../../../assets/games/vivarium/item-2.png"), 0.75, "Equipment"),
    picture(require("../../../../assets/games/vivarium/item-3.png"), 0.75, "Contracts"),
  ],
  Sheet: VivariumSheet,
};
