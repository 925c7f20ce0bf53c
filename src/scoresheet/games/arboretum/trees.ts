/*
 * Builds a list of coloured tree drawings, one for each row, and a separate wide ornament. Colour
 * and shape sit in one entry, so reordering the list moves them together.
 */
import type { ScoreDrawing } from "../../items";
import { drawing } from "../../items";
import * as paths from "./paths";

type Tree = { color: string; drawing: ScoreDrawing };

/**
 * The trees share the factor 0.6 and differ in their box, whose longer side is 100.
 */
const tree = (color: string, path: string, width: number, height: number): Tree => ({
  color,
  drawing: drawing(path, width, height, 0.6),
});

/** By row. */
export const trees = [
  tree("#03518e", paths.blueSprucePath, 61, 100),
  tree("#f9c921", paths.cassiaPath, 100, 89),
  tree("#e678a5", paths.cherryBlossomPath, 100, 96),
  tree("#ababa9", paths.dogwoodPath, 91, 100),
  tree("#53307b", paths.jacarandaPath, 88, 100),
  tree("#de6e2e", paths.maplePath, 100, 100),
  tree("#5b3a27", paths.oakPath, 71, 100),
  tree("#bb2531", paths.royalPoincianaPath, 90, 100),
  tree("#76b542", paths.tulipPoplarPath, 89, 100),
  tree("#1c4e31", paths.willowPath, 81, 100),
];

export const ornament = drawing(paths.ornamentPath, 357, 20, 0.95);
