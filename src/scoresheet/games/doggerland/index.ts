/*
 * Gathers what the score sheet of one game needs: its style, background, drawn total, row pictures
 * and sheet component. The last entry of the items, at index 7, is a pair of a drawing and a
 * picture; the sheet component places its picture pair at that same index, so the two have to move
 * together.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { minusPath, totalPath } from "./paths";
import { DoggerlandSheet } from "./Sheet";
import { style } from "./style";

/**
 * Each path is written out in full because the React Native bundler resolves assets at build time
 * and can't follow a computed one.
 */
export const doggerland: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/doggerland.jpg"),
  // Numbered as on the paper sheet; in the last row points are lost.
  total: drawing(totalPath, 22, 18, 0.45),
  items: [
    picture(require("../../../../assets/games/doggerland/row-1.png"), 0.8, "Row"),
    picture(require("../../../../assets/games/doggerland/row-2.png"), 0.8, "Row"),
    picture(require("../../../../assets/games/doggerland/row-3.png"), 0.8, "Row"),
    picture(require("../../../../assets/games/doggerland/row-4.png"), 0.8, "Row"),
    picture(require("../../../../assets/games/doggerland/row-5.png"), 0.8, "Row"),
    picture(require("../../../../assets/games/doggerland/row-6.png"), 0.8, "Row"),
    picture(require("../../../../assets/games/doggerland/row-7.png"), 0.8, "Row"),
    [
      drawing(minusPath, 16, 7, 0.4, "Row"),
      picture(require("../../../../assets/games/doggerland/row-8.png"), 0.8, "Row"),
    ],
  ],
  Sheet: DoggerlandSheet,
};
