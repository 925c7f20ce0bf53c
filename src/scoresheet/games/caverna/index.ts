import { triangleCell } from "../../cells/triangleCell";
import { labels } from "../../items";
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
];

export const caverna: GameSheet = {
  style,
  items: labels("caverna", rows),
  everyRow: triangleCell((row) => row + rows.length),
};
