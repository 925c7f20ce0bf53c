/*
 * Combines tinted line drawings for logo and total with five pictures for the rows. The style
 * lists its line heights by hand, so adding or removing an item here needs a matching change
 * there.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { logoPath, totalPath } from "./paths";
import { style } from "./style";

export const bonsai: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/bonsai.jpg"),
  logo: drawing(logoPath, 29, 24, 0.85),
  total: drawing(totalPath, 14, 23, 0.6),
  items: [
    picture(require("../../../../assets/games/bonsai/item-0.png"), 0.7, "Leaves"),
    picture(require("../../../../assets/games/bonsai/item-1.png"), 0.95, "Flowers"),
    picture(require("../../../../assets/games/bonsai/item-2.png"), 0.73, "Fruits"),
    picture(require("../../../../assets/games/bonsai/item-3.png"), 0.58, "Cards"),
    picture(require("../../../../assets/games/bonsai/item-4.png"), 0.8, "Goals"),
  ],
};
