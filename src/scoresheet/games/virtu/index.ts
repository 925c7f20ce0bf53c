/*
 * Describes the virtu sheet as seven picture rows and a drawn total, with the style and the
 * decorated sheet attached. No row replaces its cells. The order of items gives the row indexes
 * that the style refers to.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { totalPath } from "./paths";
import { VirtuSheet } from "./Sheet";
import { style } from "./style";

/**
 * SecretGoals must stay at index 6, since minusKeyboardIndexLines in the style names that row.
 */
export const virtu: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/virtu.jpg"),
  total: drawing(totalPath, 20, 10, 0.55),
  items: [
    picture(require("../../../../assets/games/virtu/item-0.png"), 0.75, "Cities"),
    picture(require("../../../../assets/games/virtu/item-1.png"), 0.75, "Ships"),
    picture(require("../../../../assets/games/virtu/item-2.png"), 0.75, "Characters"),
    picture(require("../../../../assets/games/virtu/item-3.png"), 0.75, "Money"),
    picture(require("../../../../assets/games/virtu/item-4.png"), 0.75, "Armies"),
    picture(require("../../../../assets/games/virtu/item-5.png"), 0.75, "Culture"),
    picture(require("../../../../assets/games/virtu/item-6.png"), 0.75, "SecretGoals"),
  ],
  Sheet: VirtuSheet,
};
