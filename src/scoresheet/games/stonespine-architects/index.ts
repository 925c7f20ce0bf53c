import { picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

export const stonespineArchitects: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/stonespine-architects.jpg"),
  items: [
    picture(require("../../../../assets/games/stonespine-architects/item-0.png"), 302, 100, 0.8, "Passages"),
    picture(
      require("../../../../assets/games/stonespine-architects/item-1.png"),
      145,
      100,
      0.64,
      "Challenges",
    ),
    picture(require("../../../../assets/games/stonespine-architects/item-2.png"), 186, 100, 0.8, "Goal"),
    picture(require("../../../../assets/games/stonespine-architects/item-3.png"), 192, 100, 0.8, "Goal"),
    picture(require("../../../../assets/games/stonespine-architects/item-4.png"), 191, 100, 0.8, "Goal"),
    picture(require("../../../../assets/games/stonespine-architects/item-5.png"), 105, 100, 0.8, "Coins"),
    picture(require("../../../../assets/games/stonespine-architects/item-6.png"), 100, 140, 0.8, "Blueprint"),
    picture(require("../../../../assets/games/stonespine-architects/item-7.png"), 274, 100, 0.8, "Chambers"),
  ],
};
