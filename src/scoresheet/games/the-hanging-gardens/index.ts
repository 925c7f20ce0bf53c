/*
 * Describes the sheet for this game, with eight pictured rows, a picture as logo and a drawing for
 * the total.
 */
import { drawing, ornament, picture } from "../../items";
import { totalPath } from "../akropolis/paths";
import type { GameSheet } from "../gameSheet";
import { TheHangingGardensSheet } from "./Sheet";
import { style } from "./style";

/**
 * The total's drawing is borrowed from the akropolis folder, so a change to totalPath there shows
 * here too. The position of an item is its row number, which the style's index lists rely on:
 * Flowers, Trees and Fruits are rows 1 to 3, and moving them means renumbering those lists.
 */
export const theHangingGardens: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/the-hanging-gardens.jpg"),
  logo: ornament(require("../../../../assets/games/_shared/logos/img/the-hanging-gardens.png"), 0.9),
  total: drawing(totalPath, 30, 21, 0.35),
  items: [
    picture(require("../../../../assets/games/the-hanging-gardens/item-0.png"), 0.6, "Cards"),
    picture(require("../../../../assets/games/the-hanging-gardens/item-1.png"), 0.75, "Flowers"),
    picture(require("../../../../assets/games/the-hanging-gardens/item-2.png"), 0.75, "Trees"),
    picture(require("../../../../assets/games/the-hanging-gardens/item-3.png"), 0.75, "Fruits"),
    picture(require("../../../../assets/games/the-hanging-gardens/item-4.png"), 0.8, "Fountains"),
    picture(require("../../../../assets/games/the-hanging-gardens/item-5.png"), 0.8, "Animals"),
    picture(require("../../../../assets/games/the-hanging-gardens/item-6.png"), 0.8, "Treasures"),
    picture(require("../../../../assets/games/the-hanging-gardens/item-7.png"), 0.8, "OtherPoints"),
  ],
  Sheet: TheHangingGardensSheet,
};
