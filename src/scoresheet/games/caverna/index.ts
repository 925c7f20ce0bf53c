/*
 * Describes a sheet labelled with words instead of pictures, in which every row uses the same
 * split cell for a count and its points.
 */
import { triangleCell } from "../../cells/triangleCell";
import { labels, word } from "../../items";
import type { GameSheet } from "../gameSheet";
import { style } from "./style";

const rows = [
  "NumberOfAnimals",
  "MissingFarmAnimalTypes",
  "Grain",
  "Vegetables",
  "Rubies",
  "Dwarves",
  "UnusedSpaces",
  "FurnishingsPasturesMines",
  "Parlours",
  "Storages",
  "Chambers",
  "Gold",
  "BeggingMarkers",
] as const;

/**
 * The points sit thirteen cells after their count: row 4 points to cell 17.
 */
export const caverna: GameSheet = {
  style,
  logo: word("agricola.Name"),
  total: word("agricola.Total"),
  items: labels("caverna", rows),
  everyRow: triangleCell((row) => row + rows.length),
};
