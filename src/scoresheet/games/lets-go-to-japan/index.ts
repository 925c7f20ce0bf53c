/*
 * Describes a sheet of ten rows, six with text labels for the days and four with pictures. Mood
 * and Trains, at indexes 6 and 8, are the rows the style lists in minusKeyboardIndexLines, so the
 * order has to be kept.
 */
import { labels, picture, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const letsGoToJapan: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/lets-go-to-japan.jpg"),
  logo: word("letsGoToJapan.PLAYER"),
  total: word("letsGoToJapan.TOTAL"),
  items: [
    ...labels("letsGoToJapan", ["Monday", "Tuesday", "Wednesday", "Thursday", "Friday", "Saturday"]),
    picture(require("../../../../assets/games/lets-go-to-japan/item-6.png"), 0.6, "Mood"),
    picture(require("../../../../assets/games/lets-go-to-japan/item-7.png"), 0.86, "Experiences"),
    picture(require("../../../../assets/games/lets-go-to-japan/item-8.png"), 0.77, "Trains"),
    picture(require("../../../../assets/games/lets-go-to-japan/item-9.png"), 0.7, "Research"),
  ],
};
