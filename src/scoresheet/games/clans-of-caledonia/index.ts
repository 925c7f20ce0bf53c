/*
 * Describes a sheet of ten pictured items that brings its own Sheet component, in order to draw
 * squared paper behind the usual template. Data goes both ways: the component reads the number of
 * items back from this object to know how much paper the rows need.
 */
import { drawing, ornament, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { totalPath } from "./paths";
import { ClansOfCaledoniaSheet } from "./Sheet";
import { style } from "./style";

/**
 * Ten items make 3 * 10 = 30 squares of paper behind the rows; another item adds three by itself.
 * The first item must stay first, since the style gives row 0 room for three digits.
 */
export const clansOfCaledonia: GameSheet = {
  style,
  Sheet: ClansOfCaledoniaSheet,
  logo: ornament(require("../../../../assets/games/_shared/logos/img/clans-of-caledonia.png"), 0.65),
  total: drawing(totalPath, 78.4, 100, 0.6),
  items: [
    picture(require("../../../../assets/games/clans-of-caledonia/item-0.png"), 0.85, "RoundScoring"),
    picture(require("../../../../assets/games/clans-of-caledonia/item-1.png"), 0.85, "BasicGoods"),
    picture(require("../../../../assets/games/clans-of-caledonia/item-2.png"), 0.85, "ProcessedGoods"),
    picture(require("../../../../assets/games/clans-of-caledonia/item-3.png"), 0.85, "Money"),
    picture(require("../../../../assets/games/clans-of-caledonia/item-4.png"), 0.85, "Hops"),
    picture(require("../../../../assets/games/clans-of-caledonia/item-5.png"), 0.85, "Cotton"),
    picture(require("../../../../assets/games/clans-of-caledonia/item-6.png"), 0.85, "Tobacco"),
    picture(require("../../../../assets/games/clans-of-caledonia/item-7.png"), 0.85, "SugarCane"),
    picture(require("../../../../assets/games/clans-of-caledonia/item-8.png"), 0.85, "Contracts"),
    picture(require("../../../../assets/games/clans-of-caledonia/item-9.png"), 0.85, "Settlements"),
  ],
};
