/*
 * Describes the game to the score sheet: drawn signs for logo and total, four pictured rows, each
 * with its own size factor, and a sheet component that adds the box around them.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { logoPath, totalPath } from "./paths";
import { PopcornSheet } from "./Sheet";
import { style } from "./style";

export const popcorn: GameSheet = {
  style,
  logo: drawing(logoPath, 91, 100, 0.55),
  total: drawing(totalPath, 100, 78, 0.7),
  items: [
    picture(require("../../../../assets/games/popcorn/item-0.png"), 0.75, "Popcorn"),
    picture(require("../../../../assets/games/popcorn/item-1.png"), 0.65, "Cinemas"),
    picture(require("../../../../assets/games/popcorn/item-2.png"), 0.8, "Films"),
    picture(require("../../../../assets/games/popcorn/item-3.png"), 0.75, "Awards"),
  ],
  Sheet: PopcornSheet,
};
