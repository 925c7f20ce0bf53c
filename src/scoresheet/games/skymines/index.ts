import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { SkyminesSheet } from "./Sheet";
import { style } from "./style";

export const skymines: GameSheet = {
  style,
  items: [
    picture(require("../../../../assets/games/skymines/item-0.png"), 100, 94, 0.75, "Money"),
    picture(require("../../../../assets/games/skymines/item-1.png"), 100, 90, 0.8, "Company"),
    picture(require("../../../../assets/games/skymines/item-2.png"), 100, 80, 0.8, "Company"),
    picture(require("../../../../assets/games/skymines/item-3.png"), 100, 80, 0.8, "Company"),
    picture(require("../../../../assets/games/skymines/item-4.png"), 100, 96, 0.75, "Company"),
    picture(require("../../../../assets/games/skymines/item-5.png"), 53, 100, 0.7, "Helium"),
    picture(require("../../../../assets/games/skymines/item-6.png"), 100, 98, 0.85, "Research"),
  ],
  Sheet: SkyminesSheet,
};
