/*
 * Describes the game by its style, background, total sign, pictures and sheet. The path of the
 * total sign belongs to another game's folder, so a change to that drawing shows here too.
 */
import { drawing, picture } from "../../items";
import { totalPath } from "../caldera-park/paths";
import type { GameSheet } from "../gameSheet";
import { FertilitySheet } from "./Sheet";
import { style } from "./style";

/**
 * The items follow the order of the rows. The inner list puts three pictures into one row, so
 * there are seven pictures but five rows, as many as the style has heights for.
 */
export const fertility: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/fertility.jpg"),
  total: drawing(totalPath, 20, 24, 0.65),
  items: [
    picture(require("../../../../assets/games/fertility/item-0.png"), 0.75, "Shops"),
    [
      picture(require("../../../../assets/games/fertility/item-11.png"), 0.75, "Quarters"),
      picture(require("../../../../assets/games/fertility/item-12.png"), 0.3, "Quarters"),
      picture(require("../../../../assets/games/fertility/item-13.png"), 0.75, "Quarters"),
    ],
    picture(require("../../../../assets/games/fertility/item-2.png"), 0.75, "Gods"),
    picture(require("../../../../assets/games/fertility/item-3.png"), 0.75, "Goods"),
    picture(require("../../../../assets/games/fertility/item-4.png"), 0.75, "Monuments"),
  ],
  Sheet: FertilitySheet,
};
