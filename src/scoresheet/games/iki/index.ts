/*
 * Describes two sheets that share background, logo, total and their first five rows. Both end in
 * the three rows built by goods, each made of a picture, a sign and an ornament. The number given
 * to ikiStyle must equal the number of rows, as the style makes one height entry for each.
 */
import { drawing, ornament, picture, type ScoreItem, type ScoreItemList } from "../../items";
import type { GameSheet } from "../gameSheet";
import { fishPath, housePath, ladyPath, logoPath, pipePath, timesPath, totalPath } from "./paths";
import { ikiStyle } from "./style";

/**
 * These two ornaments close the rows of goods; the second serves both wood and coins.
 */
const three = ornament(require("../../../../assets/games/iki/item-6b.png"), 0.5);
const one = ornament(require("../../../../assets/games/iki/item-7b.png"), 0.5);

/** What is left in the end, and how many points each piece is worth. */
const goods = (sign: ScoreItem): ScoreItemList => [
  [picture(require("../../../../assets/games/iki/item-6a.png"), 0.4, "Gold"), sign, three],
  [picture(require("../../../../assets/games/iki/item-7a.png"), 0.5, "Wood"), sign, one],
  [picture(require("../../../../assets/games/iki/item-8a.png"), 0.52, "Coins"), sign, one],
];

/**
 * The rows common to both sheets, placed first, so their indexes are the same in each.
 */
const items = [
  picture(require("../../../../assets/games/iki/item-0.png"), 0.7, "Points"),
  picture(require("../../../../assets/games/iki/item-1.png"), 0.6, "Cards"),
  drawing(fishPath, 36, 19, 0.85, "Fish"),
  drawing(pipePath, 33, 16, 0.85, "Pipes"),
  drawing(housePath, 19, 20, 0.85, "Buildings"),
];

const shared = {
  background: require("../../../../assets/games/_shared/background/iki.jpg"),
  logo: drawing(logoPath, 38, 24, 0.8),
  total: drawing(totalPath, 43, 30, 0.6),
};

/**
 * Five common rows and three of goods make the 8.
 */
export const iki: GameSheet = {
  style: ikiStyle(8),
  ...shared,
  items: [...items, ...goods(drawing(timesPath, 15, 20, 0.28))],
};

/**
 * The extra row for Ladies stands between the common rows and the goods, which makes 9. The sign
 * is the drawing of the total at a third of its size, 0.2 instead of 0.6.
 */
export const ikiAkebono: GameSheet = {
  style: ikiStyle(9),
  ...shared,
  items: [...items, drawing(ladyPath, 27, 35, 0.65, "Ladies"), ...goods(drawing(totalPath, 43, 30, 0.2))],
};
