/*
 * Describes the game to the common sheet, with pictures instead of words for its rows and a
 * drawing for the total.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { bannerColor } from "./Banner";
import { totalPath } from "./paths";
import { OrleansSheet } from "./Sheet";
import { style } from "./style";

/**
 * The order of the pictures is the order of the rows, counted from 0. The style relies on it,
 * since it names row 6, StationsAndCitizens, for three digits. The nameGround is the function that
 * also fills the banners, so a change to it shows in both places.
 */
export const orleans: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/orleans.jpg"),
  total: drawing(totalPath, 61, 100, 0.5),
  items: [
    picture(require("../../../../assets/games/orleans/item-0.png"), 0.9, "Grain"),
    picture(require("../../../../assets/games/orleans/item-1.png"), 0.9, "Cheese"),
    picture(require("../../../../assets/games/orleans/item-2.png"), 0.9, "Wine"),
    picture(require("../../../../assets/games/orleans/item-3.png"), 0.9, "Wool"),
    picture(require("../../../../assets/games/orleans/item-4.png"), 0.9, "Brocade"),
    picture(require("../../../../assets/games/orleans/item-5.png"), 0.9, "Coins"),
    picture(require("../../../../assets/games/orleans/item-6.png"), 0.9, "StationsAndCitizens"),
    picture(require("../../../../assets/games/orleans/item-7.png"), 0.9, "Orders"),
  ],
  nameGround: bannerColor,
  Sheet: OrleansSheet,
};
