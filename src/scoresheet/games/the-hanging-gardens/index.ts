import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { TheHangingGardensSheet } from "./Sheet";
import { style } from "./style";

export const theHangingGardens: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/the-hanging-gardens.jpg"),
  items: [
    picture(require("../../../../assets/games/the-hanging-gardens/item-0.png"), 73, 100, 0.6, "Cards"),
    picture(require("../../../../assets/games/the-hanging-gardens/item-1.png"), 100, 97, 0.75, "Flowers"),
    picture(require("../../../../assets/games/the-hanging-gardens/item-2.png"), 100, 97, 0.75, "Trees"),
    picture(require("../../../../assets/games/the-hanging-gardens/item-3.png"), 100, 97, 0.75, "Fruits"),
    picture(require("../../../../assets/games/the-hanging-gardens/item-4.png"), 100, 99, 0.8, "Fountains"),
    picture(require("../../../../assets/games/the-hanging-gardens/item-5.png"), 98, 100, 0.8, "Animals"),
    picture(require("../../../../assets/games/the-hanging-gardens/item-6.png"), 84, 100, 0.8, "Treasures"),
    picture(require("../../../../assets/games/the-hanging-gardens/item-7.png"), 100, 97, 0.8, "OtherPoints"),
  ],
  Sheet: TheHangingGardensSheet,
};
