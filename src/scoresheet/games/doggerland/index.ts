import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { minusPath } from "./paths";
import { style } from "./style";

export const doggerland: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/doggerland.jpg"),
  // Numbered as on the paper sheet; in the last row points are lost.
  items: [
    picture(require("../../../../assets/games/doggerland/row-1.png"), 100, 100, 0.8, "Row"),
    picture(require("../../../../assets/games/doggerland/row-2.png"), 100, 100, 0.8, "Row"),
    picture(require("../../../../assets/games/doggerland/row-3.png"), 100, 100, 0.8, "Row"),
    picture(require("../../../../assets/games/doggerland/row-4.png"), 100, 100, 0.8, "Row"),
    picture(require("../../../../assets/games/doggerland/row-5.png"), 100, 100, 0.8, "Row"),
    picture(require("../../../../assets/games/doggerland/row-6.png"), 100, 100, 0.8, "Row"),
    picture(require("../../../../assets/games/doggerland/row-7.png"), 100, 100, 0.8, "Row"),
    [
      drawing(minusPath, 16, 7, 0.4, "Row"),
      picture(require("../../../../assets/games/doggerland/row-8.png"), 100, 100, 0.8, "Row"),
    ],
  ],
};
