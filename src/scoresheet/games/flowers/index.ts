/*
 * Puts together the sheet's look, its pictures and the six items before the rows. The order of the
 * items counts twice: it sets the rows, and `itemColorSvg` in the style follows it, with colours
 * for the two drawings at the ends and none for the four pictures between.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { butterflyPath, logoPath, squarePath, totalPath } from "./paths";
import { FlowersSheet } from "./Sheet";
import { style } from "./style";

export const flowers: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/flowers.jpg"),
  logo: drawing(logoPath, 40, 21, 0.8),
  total: drawing(totalPath, 40, 22, 0.65),
  items: [
    drawing(squarePath, 100, 100, 0.75, "Penalties"),
    picture(require("../../../../assets/games/flowers/item-1.png"), 0.75, "RedFlowers"),
    picture(require("../../../../assets/games/flowers/item-2.png"), 0.75, "YellowFlowers"),
    picture(require("../../../../assets/games/flowers/item-3.png"), 0.75, "BlueFlowers"),
    picture(require("../../../../assets/games/flowers/item-4.png"), 0.75, "PinkFlowers"),
    drawing(butterflyPath, 103, 100, 0.75, "Butterflies"),
  ],
  Sheet: FlowersSheet,
};
