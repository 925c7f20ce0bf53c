/*
 * Describes the game to the score sheet: background, signs, and four rows, three with pictures and
 * one with a text label. Rows 0 and 2 are handed to StonesCell, so their places in the items must
 * not shift.
 */
import { drawing, labels, picture, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { logoPath } from "./paths";
import { StonesCell } from "./StonesCell";
import { style } from "./style";

export const pyramids: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/pyramids.jpg"),
  ground: { light: "#9a5a2c" },
  logo: drawing(logoPath, 81, 100, 0.75),
  total: word("pyramids.Total"),
  items: [
    picture(require("../../../../assets/games/pyramids/item-0.png"), 0.95, "Pyramid"),
    picture(require("../../../../assets/games/pyramids/item-1.png"), 0.85, "Obelisk"),
    picture(require("../../../../assets/games/pyramids/item-2.png"), 0.95, "Tomb"),
    ...labels("pyramids", ["Glyphs"]),
  ],
  rows: { 0: StonesCell, 2: StonesCell },
};
