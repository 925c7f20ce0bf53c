import { triangleCell } from "../../cells/triangleCell";
import { labels } from "../../items";
import type { GameSheet } from "../gameSheet";
import { cavernaStyle } from "./style";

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
  style: cavernaStyle,
  items: labels("caverna", rows),
  everyRow: triangleCell((row) => row + rows.length),
};
