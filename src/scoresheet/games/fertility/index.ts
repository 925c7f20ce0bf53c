import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { FertilitySheet } from "./Sheet";
import { style } from "./style";

export const fertility: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/fertility.jpg"),
  items: [
    picture(require("../../../../assets/games/fertility/item-0.png"), 95, 95, 0.75, "Shops"),
    [
      picture(require("../../../../assets/games/fertility/item-11.png"), 95, 95, 0.75, "Quarters"),
      picture(require("../../../../assets/games/fertility/item-12.png"), 49, 56, 0.3, "Quarters"),
      picture(require("../../../../assets/games/fertility/item-13.png"), 95, 95, 0.75, "Quarters"),
    ],
    picture(require("../../../../assets/games/fertility/item-2.png"), 95, 95, 0.75, "Gods"),
    picture(require("../../../../assets/games/fertility/item-3.png"), 94, 58, 0.75, "Goods"),
    picture(require("../../../../assets/games/fertility/item-4.png"), 98, 136, 0.75, "Monuments"),
  ],
  Sheet: FertilitySheet,
};
