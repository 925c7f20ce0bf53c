/*
 * Joins the style, background, seven row pictures and sheet component into the entry for one game,
 * with a ground for names that follows the colour mode.
 */
import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { AlubariSheet } from "./Sheet";
import { paper, style } from "./style";

/**
 * Keep the order of the items: the sheet gives indexes 2 and 3, Surveyor and Contracts, a ground
 * of their own.
 */
export const alubari: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/alubary.jpg"),
  // The first argument is not needed, since names share the same `paper` in every column.
  nameGround: (_, mode) => paper[mode],
  items: [
    picture(require("../../../../assets/games/alubari/item-0.png"), 0.8, "Stations"),
    picture(require("../../../../assets/games/alubari/item-1.png"), 0.8, "Tracks"),
    picture(require("../../../../assets/games/alubari/item-2.png"), 0.7, "Surveyor"),
    picture(require("../../../../assets/games/alubari/item-3.png"), 0.8, "Contracts"),
    picture(require("../../../../assets/games/alubari/item-4.png"), 0.7, "TeaLeaves"),
    picture(require("../../../../assets/games/alubari/item-5.png"), 0.7, "Equipment"),
    picture(require("../../../../assets/games/alubari/item-6.png"), 1, "Chai"),
  ],
  Sheet: AlubariSheet,
};
