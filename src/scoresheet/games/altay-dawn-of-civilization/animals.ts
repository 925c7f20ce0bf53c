/*
 * Turns four paths into drawings of the same height but different widths, listed in column order.
 */
import { drawing } from "../../items";
import { bearPath, birdPath, catPath, snakePath } from "./paths";

const animal = (path: string, width: number) => drawing(path, width, 100, 0.8);

/** One for each player's people. */
export const animals = [
  animal(bearPath, 100),
  animal(birdPath, 100),
  animal(snakePath, 92),
  animal(catPath, 104),
];
