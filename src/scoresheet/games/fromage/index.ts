/*
 * Describes two games that share their background, their words for name and total, and their last
 * four rows.
 */
import { labels, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { FormaggioSheet, FromageSheet } from "./Sheet";
import { brown, green } from "./style";

/**
 * Spread after four words of each game, so these are rows 4 to 7; `as const` keeps the exact words
 * as types.
 */
const shared = ["Structures", "Fruit", "Orders", "UnusedResources"] as const;
const cheese = {
  background: require("../../../../assets/games/_shared/background/fromage.jpg"),
  logo: word("generic.Name"),
  total: word("generic.Total"),
};

export const fromage: GameSheet = {
  style: brown,
  ...cheese,
  items: labels("fromage", ["Bistro", "Festival", "Fromagerie", "Villes", ...shared]),
  Sheet: FromageSheet,
};

export const formaggio: GameSheet = {
  style: green,
  ...cheese,
  items: labels("formaggio", ["Spring", "Summer", "Autumn", "Winter", ...shared]),
  Sheet: FormaggioSheet,
};
