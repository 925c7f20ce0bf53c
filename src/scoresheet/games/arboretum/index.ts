/*
 * Joins the style, the grid image, two words and ten tree names into the entry for one game. The
 * names must keep the order of `trees`, which supplies each row's drawing and colour.
 */
import { labels, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { ArboretumSheet } from "./Sheet";
import { style } from "./style";

export const arboretum: GameSheet = {
  style,
  grid: require("../../../../assets/games/_shared/backgroundScoreSheet/arboretum.jpg"),
  Sheet: ArboretumSheet,
  logo: word("arboretum.TREES"),
  total: word("arboretum.TOTAL"),
  items: labels("arboretum", [
    "BlueSpruce",
    "Cassia",
    "CherryBlossom",
    "Dogwood",
    "Jacaranda",
    "Maple",
    "Oak",
    "RoyalPoinciana",
    "TulipPoplar",
    "Willow",
  ]),
};
