/*
 * Makes one drawing for each row, in the order of the rows, because `DiscsCell` picks its icon by
 * row index.
 */
import { drawing } from "../../items";
import {
  camelPath,
  djinnsPath,
  goldCoinsPath,
  meeplePath,
  merchandisePath,
  palacePath,
  palmTreesPath,
} from "./paths";

/**
 * Height stays 100; only the djinns are narrower, at 77.
 */
const icon = (path: string, coeff: number, width = 100) => drawing(path, width, 100, coeff);

/** Behind the discs of each row. */
export const icons = [
  icon(goldCoinsPath, 0.85),
  icon(meeplePath, 0.8),
  icon(meeplePath, 0.8),
  icon(djinnsPath, 0.95, 77),
  icon(palmTreesPath, 0.9),
  icon(palacePath, 0.85),
  icon(camelPath, 0.85),
  icon(merchandisePath, 0.8),
];
