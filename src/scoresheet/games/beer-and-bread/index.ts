/*
 * Registers a game that brings its own sheet component instead of a list of items.
 */
import type { GameSheet } from "../gameSheet";
import { BeerAndBreadSheet } from "./Sheet";
import { style } from "./style";

export const beerAndBread: GameSheet = {
  style,
  background: require("../../../../assets/games/_shared/background/bear-and-bread.jpg"),
  ownGrounds: true,
  Sheet: BeerAndBreadSheet,
};
