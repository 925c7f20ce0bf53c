import { labels, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const letsGoToJapan: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/lets-go-to-japan.jpg"),
  items: [
    ...labels("letsGoToJapan", ["Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday"]),
    picture(require("../../../../assets/games/lets-go-to-japan/item-6.png"), 232, 108, 0.6, "Mood"),
    picture(require("../../../../assets/games/lets-go-to-japan/item-7.png"), 329, 134, 0.86, "Experiences"),
    picture(require("../../../../assets/games/lets-go-to-japan/item-8.png"), 147, 126, 0.77, "Trains"),
    picture(require("../../../../assets/games/lets-go-to-japan/item-9.png"), 198, 121, 0.7, "Research"),
  ],
};
