/*
 * Describes a sheet of four rows, three of which hold a grid of six fields instead of a single
 * one.
 */
import { fieldGrid } from "../../cells/fieldGrid";
import { drawing } from "../../items";
import type { GameSheet } from "../gameSheet";
import { cavePath, logoPath, totalPath } from "./paths";
import { ForestShuffleSheet } from "./Sheet";
import { style } from "./style";

/**
 * Rows 0, 1 and 2 start at cells 4, 10 and 16, the same cells that `rule.ts` adds up.
 */
const cards = fieldGrid({ lines: 2, columns: 3, firstCell: (row) => 4 + 6 * row });

export const forestShuffle: GameSheet = {
  style,
  logo: drawing(logoPath, 100, 96, 0.8),
  total: drawing(totalPath, 70, 100, 0.55),
  items: [
    { type: "text", key: "Rows.Trees" },
    { type: "text", key: "Rows.CardsAboveAndBelow" },
    { type: "text", key: "Rows.CardsAtTheSides" },
    drawing(cavePath, 100, 69, 0.7, "Cave"),
  ],
  rows: { 0: cards, 1: cards, 2: cards },
  Sheet: ForestShuffleSheet,
};
