import { labels, picture } from "../../items";
import { generic } from "../backgrounds";
import type { GameSheet } from "../gameSheet";
import { WineCellarSheet } from "./Sheet";
import { style } from "./style";

export const wineCellar: GameSheet = {
  style,
  background: generic,
  grid: require("../../../../assets/games/_shared/backgroundScoreSheet/wine-cellar.jpg"),
  items: [
    picture(require("../../../../assets/games/wine-cellar/item-0.png"), 155, 138, 0.7, "Bottles"),
    ...labels("wineCellar", ["WineType1", "WineType2", "CountriesOfOrigin"]),
  ],
  Sheet: WineCellarSheet,
};
