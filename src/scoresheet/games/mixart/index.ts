/*
 * Describes a game whose four rows are drawn numerals. They share a height of 100 and the label
 * "Row", and differ in path and width, 30 for the first and 50 for the fourth.
 */
import { drawing } from "../../items";
import type { GameSheet } from "../gameSheet";
import { fourPath, logoPath, onePath, threePath, totalPath, twoPath } from "./paths";
import { MixartSheet } from "./Sheet";
import { style } from "./style";

const numeral = (path: string, width: number) => drawing(path, width, 100, 0.7, "Row");

export const mixart: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/mixart.jpg"),
  logo: drawing(logoPath, 89, 100, 0.65),
  total: drawing(totalPath, 100, 55, 0.55),
  items: [numeral(onePath, 30), numeral(twoPath, 36), numeral(threePath, 38), numeral(fourPath, 50)],
  Sheet: MixartSheet,
};
