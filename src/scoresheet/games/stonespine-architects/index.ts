/*
 * Describes a sheet by its images and style alone, without a Sheet of its own. Logo and total are
 * drawn from paths, so the style can colour them, while the rows use image files. The eight items
 * stand in the same order as the eight score line colours in style, and the two lists must be
 * changed together.
 */
import { drawing, picture } from "../../items";
import type { GameSheet } from "../gameSheet";
import { logoPath, totalPath } from "./paths";
import { style } from "./style";

/**
 * Three rows share the word Goal, so only their pictures, colours and places tell them apart.
 */
export const stonespineArchitects: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/stonespine-architects.jpg"),
  logo: drawing(logoPath, 97, 100, 0.6),
  total: drawing(totalPath, 64, 100, 0.6),
  items: [
    picture(require("../../../../assets/games/stonespine-architects/item-0.png"), 0.8, "Passages"),
    picture(require("../../../../assets/games/stonespine-architects/item-1.png"), 0.64, "Challenges"),
    picture(require("../../../../assets/games/stonespine-architects/item-2.png"), 0.8, "Goal"),
    picture(require("../../../../assets/games/stonespine-architects/item-3.png"), 0.8, "Goal"),
    picture(require("../../../../assets/games/stonespine-architects/item-4.png"), 0.8, "Goal"),
    picture(require("../../../../assets/games/stonespine-architects/item-5.png"), 0.8, "Coins"),
    picture(require("../../../../assets/games/stonespine-architects/item-6.png"), 0.8, "Blueprint"),
    picture(require("../../../../assets/games/stonespine-architects/item-7.png"), 0.8, "Chambers"),
  ],
};
