/*
 * Describes the wine-cellar sheet: one picture row, three labelled rows, and words for logo and
 * total.
 */
import { labels, picture, word } from "../../items";
import { generic } from "../backgrounds";
import type { GameSheet } from "../gameSheet";
import { WineCellarSheet } from "./Sheet";
import { style } from "./style";

/**
 * Rows 1 to 3 give their labels here, while WineCellarSheet draws them with pictures at the same
 * indexes.
 */
export const wineCellar: GameSheet = {
  style,
  background: generic,
  grid: require("../../../../assets/games/_shared/backgroundScoreSheet/wine-cellar.jpg"),
  logo: word("generic.NAME"),
  total: word("generic.TOTAL"),
  items: [
    picture(require("../../../../assets/games/wine-cellar/item-0.png"), 0.7, "Bottles"),
    ...labels("wineCellar", ["WineType1", "WineType2", "CountriesOfOrigin"]),
  ],
  Sheet: WineCellarSheet,
};
