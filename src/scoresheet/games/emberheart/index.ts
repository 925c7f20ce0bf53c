/*
 * Describes the Emberheart scoresheet, whose rows are labelled by pictures instead of words. Each
 * picture also carries a name such as "Dragons", and the total is an image too. Reordering the
 * items changes which score a picture stands beside, so both have to move together.
 */
import { ornament, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { EmberheartSheet } from "./Sheet";
import { style } from "./style";

export const emberheart: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/emberheart.jpg"),
  total: ornament(require("../../../../assets/games/_shared/sigma/emberheart.png"), 0.85),
  items: [
    picture(require("../../../../assets/games/emberheart/item-0.png"), 0.85, "Dragons"),
    picture(require("../../../../assets/games/emberheart/item-1.png"), 0.85, "Heroes"),
    picture(require("../../../../assets/games/emberheart/item-2.png"), 0.85, "Buildings"),
    picture(require("../../../../assets/games/emberheart/item-3.png"), 0.85, "Quests"),
    picture(require("../../../../assets/games/emberheart/item-4.png"), 0.85, "Crown"),
  ],
  Sheet: EmberheartSheet,
};
