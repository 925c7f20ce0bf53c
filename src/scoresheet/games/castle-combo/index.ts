import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

/** The nine cards in the order in which they lie, then the keys. */
export const castleCombo: GameSheet = {
  style,
  items: [
    picture(require("../../../../assets/games/castle-combo/item-0.png"), 78, 100, 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-1.png"), 78, 100, 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-2.png"), 78, 100, 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-3.png"), 78, 100, 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-4.png"), 78, 100, 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-5.png"), 78, 100, 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-6.png"), 78, 100, 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-7.png"), 78, 100, 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-8.png"), 78, 100, 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-9.png"), 49, 92, 0.75, "Keys"),
  ],
};
