import { drawing, ornament, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { totalPath } from "./paths";
import { style } from "./style";

/** The nine cards in the order in which they lie, then the keys. */
export const castleCombo: GameSheet = {
  style,
  logo: ornament(require("../../../../assets/games/_shared/logos/img/castle-combo.png"), 0.95),
  total: drawing(totalPath, 20, 32, 0.65),
  items: [
    picture(require("../../../../assets/games/castle-combo/item-0.png"), 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-1.png"), 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-2.png"), 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-3.png"), 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-4.png"), 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-5.png"), 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-6.png"), 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-7.png"), 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-8.png"), 0.75, "Card"),
    picture(require("../../../../assets/games/castle-combo/item-9.png"), 0.75, "Keys"),
  ],
};
