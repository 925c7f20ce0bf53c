/*
 * Describes two sheets, each with its own style: one of pictures, with its own component and a
 * grid of fields in the first row, the other of five plain labels.
 */
import { fieldGrid } from "../../cells/fieldGrid";
import { labels, picture, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { DogLoverSheet } from "./Sheet";
import { dogLoverStyle, dogParkStyle } from "./style";

/**
 * Rows 0 and 1 hold arrays of two, which the sheet draws as pairs. The grid of row 0 has 4 × 2 = 8
 * fields, and its `firstCell` of 3 comes right after the row numbers 0 to 2.
 */
export const dogLover: GameSheet = {
  style: dogLoverStyle,
  background: require("../../../../assets/games/_shared/background/dog-lover.jpg"),
  logo: { type: "text", content: "Name" },
  total: { type: "text", content: "Total" },
  items: [
    [
      picture(require("../../../../assets/games/dog-lover/item-0a.png"), 0.8, "Dogs"),
      picture(require("../../../../assets/games/dog-lover/item-0b.png"), 0.9, "Dogs"),
    ],
    [
      picture(require("../../../../assets/games/dog-lover/item-1a.png"), 1, "Favorites"),
      picture(require("../../../../assets/games/dog-lover/item-1b.png"), 0.9, "Favorites"),
    ],
    picture(require("../../../../assets/games/dog-lover/item-2.png"), 0.9, "Bones"),
  ],
  rows: {
    0: fieldGrid({
      lines: 4,
      columns: 2,
      firstCell: 3,
      minusValue: true,
      heightSum: 1.3,
      heavySumLine: true,
    }),
  },
  Sheet: DogLoverSheet,
};

/**
 * Sets no `Sheet`, `rows` or `background`; the labels alone decide how many rows there are.
 */
export const dogPark: GameSheet = {
  style: dogParkStyle,
  total: word("dogPark.Total"),
  items: labels("dogPark", ["ParkBoard", "DogAbilities", "BreedExpert", "Objectives", "Resources"]),
};
