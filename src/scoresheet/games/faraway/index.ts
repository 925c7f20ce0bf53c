import { drawing, ornament, picture, type ScoreText } from "../../items";
import type { GameSheet } from "../gameSheet";
import { totalPath } from "./paths";
import { FarawaySheet } from "./Sheet";
import { style } from "./style";

/** The eight regions in the order in which they were visited, and the sanctuaries found between them. */
export const faraway: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/faraway.jpg"),
  logo: ornament(require("../../../../assets/games/_shared/logos/img/faraway.png"), 0.75),
  total: drawing(totalPath, 24, 28, 0.55),
  items: [
    ...["1", "2", "3", "4", "5", "6", "7", "8"].map((content): ScoreText => ({ type: "text", content })),
    picture(require("../../../../assets/games/faraway/item-8.png"), 0.9, "Sanctuaries"),
  ],
  Sheet: FarawaySheet,
};
