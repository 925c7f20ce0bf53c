import { fieldGrid } from "../../cells/fieldGrid";
import { drawing } from "../../items";
import type { GameSheet } from "../gameSheet";
import { cavePath } from "./paths";
import { ForestShuffleSheet } from "./Sheet";
import { style } from "./style";

const cards = fieldGrid({ lines: 2, columns: 3, firstCell: (row) => 4 + 6 * row });

export const forestShuffle: GameSheet = {
  style,
  items: [
    { type: "text", key: "Rows.Trees" },
    { type: "text", key: "Rows.CardsAboveAndBelow" },
    { type: "text", key: "Rows.CardsAtTheSides" },
    drawing(cavePath, 100, 69, 0.7, "Cave"),
  ],
  rows: { 0: cards, 1: cards, 2: cards },
  Sheet: ForestShuffleSheet,
};
