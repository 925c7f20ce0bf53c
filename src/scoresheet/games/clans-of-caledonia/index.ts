import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { ClansOfCaledoniaSheet } from "./Sheet";
import { style } from "./style";

export const clansOfCaledonia: GameSheet = {
  style,
  Sheet: ClansOfCaledoniaSheet,
  items: [
    picture(
      require("../../../../assets/games/clans-of-caledonia/item-0.png"),
      157,
      195,
      0.85,
      "RoundScoring",
    ),
    picture(require("../../../../assets/games/clans-of-caledonia/item-1.png"), 205, 227, 0.85, "BasicGoods"),
    picture(
      require("../../../../assets/games/clans-of-caledonia/item-2.png"),
      284,
      196,
      0.85,
      "ProcessedGoods",
    ),
    picture(require("../../../../assets/games/clans-of-caledonia/item-3.png"), 235, 145, 0.85, "Money"),
    picture(require("../../../../assets/games/clans-of-caledonia/item-4.png"), 131, 158, 0.85, "Hops"),
    picture(require("../../../../assets/games/clans-of-caledonia/item-5.png"), 352, 140, 0.85, "Cotton"),
    picture(require("../../../../assets/games/clans-of-caledonia/item-6.png"), 351, 151, 0.85, "Tobacco"),
    picture(require("../../../../assets/games/clans-of-caledonia/item-7.png"), 349, 138, 0.85, "SugarCane"),
    picture(require("../../../../assets/games/clans-of-caledonia/item-8.png"), 247, 132, 0.85, "Contracts"),
    picture(require("../../../../assets/games/clans-of-caledonia/item-9.png"), 231, 124, 0.85, "Settlements"),
  ],
};
