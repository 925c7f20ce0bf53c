/*
 * Describes the sheet for this game, with nine pictured rows; the total's word and town are drawn
 * by the sheet component.
 */
import { picture, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { TinyTownsSheet } from "./Sheet";
import { style } from "./style";

/**
 * The order of the items fixes the row numbers in the style. Taverns is row 3, the one named in
 * minusKeyboardIndexLines, and the first eight items match the eight colour pairs there, so a
 * moved item must take its colours along.
 */
export const tinyTowns: GameSheet = {
  style,
  logo: word("tinyTowns.BuilderName"),
  items: [
    picture(require("../../../../assets/games/tiny-towns/item-0.png"), 0.75, "Factories"),
    picture(require("../../../../assets/games/tiny-towns/item-1.png"), 0.6, "Cottages"),
    picture(require("../../../../assets/games/tiny-towns/item-2.png"), 0.75, "Chapels"),
    picture(require("../../../../assets/games/tiny-towns/item-3.png"), 0.75, "Taverns"),
    picture(require("../../../../assets/games/tiny-towns/item-4.png"), 0.75, "Theaters"),
    picture(require("../../../../assets/games/tiny-towns/item-5.png"), 0.55, "Wells"),
    picture(require("../../../../assets/games/tiny-towns/item-6.png"), 0.75, "Monuments"),
    picture(require("../../../../assets/games/tiny-towns/item-7.png"), 0.75, "Farms"),
    picture(require("../../../../assets/games/tiny-towns/item-8.png"), 0.7, "EmptySquares"),
  ],
  Sheet: TinyTownsSheet,
};
