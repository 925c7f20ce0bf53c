import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { butterflyPath, squarePath } from "./paths";
import { FlowersSheet } from "./Sheet";
import { style } from "./style";

export const flowers: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/flowers.jpg"),
  items: [
    drawing(squarePath, 100, 100, 0.75, "Penalties"),
    picture(require("../../../../assets/games/flowers/item-1.png"), 119, 114, 0.75, "RedFlowers"),
    picture(require("../../../../assets/games/flowers/item-2.png"), 119, 129, 0.75, "YellowFlowers"),
    picture(require("../../../../assets/games/flowers/item-3.png"), 119, 119, 0.75, "BlueFlowers"),
    picture(require("../../../../assets/games/flowers/item-4.png"), 119, 117, 0.75, "PinkFlowers"),
    drawing(butterflyPath, 103, 100, 0.75, "Butterflies"),
  ],
  Sheet: FlowersSheet,
};
