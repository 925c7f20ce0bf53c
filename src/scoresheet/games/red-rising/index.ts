/*
 * Describes the sheet as seven picture rows, a drawn total, a shared background and a Sheet
 * component of its own. The order of the items is the order of the rows, so it has to agree with
 * the colour table in the style, which also has seven entries and is matched by position.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { totalPath } from "./paths";
import { RedRisingSheet } from "./Sheet";
import { style } from "./style";

export const redRising: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/red-rising.jpg"),
  total: drawing(totalPath, 100, 36, 0.9),
  items: [
    picture(require("../../../../assets/games/red-rising/item-0.png"), 0.75, "Cards"),
    picture(require("../../../../assets/games/red-rising/item-1.png"), 0.8, "CardBonuses"),
    picture(require("../../../../assets/games/red-rising/item-2.png"), 0.8, "Ships"),
    picture(require("../../../../assets/games/red-rising/item-3.png"), 0.8, "Helium"),
    picture(require("../../../../assets/games/red-rising/item-4.png"), 0.8, "Crown"),
    picture(require("../../../../assets/games/red-rising/item-5.png"), 0.8, "Influence"),
    picture(require("../../../../assets/games/red-rising/item-6.png"), 0.8, "SurplusCards"),
  ],
  Sheet: RedRisingSheet,
};
