import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { PopcornSheet } from "./Sheet";
import { style } from "./style";

export const popcorn: GameSheet = {
  style,
  items: [
    picture(require("../../../../assets/games/popcorn/item-0.png"), 141, 177, 0.75, "Popcorn"),
    picture(require("../../../../assets/games/popcorn/item-1.png"), 155, 155, 0.65, "Cinemas"),
    picture(require("../../../../assets/games/popcorn/item-2.png"), 157, 215, 0.8, "Films"),
    picture(require("../../../../assets/games/popcorn/item-3.png"), 173, 190, 0.75, "Awards"),
  ],
  Sheet: PopcornSheet,
};
