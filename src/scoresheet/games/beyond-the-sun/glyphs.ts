import type { ScoreDrawing } from "../../items";
import * as paths from "./paths";

const glyph = (path: string, width: number, height: number, coeff = 1): ScoreDrawing => ({
  type: "vector",
  path,
  width,
  height,
  coeff,
});

/** Points, one or more or as many as a card says. */
export const pointGlyphs = {
  "1": glyph(paths.point1Path, 100, 100),
  "2": glyph(paths.point2Path, 100, 100),
  "3": glyph(paths.point3Path, 100, 100),
  "?": glyph(paths.pointUnknownPath, 100, 100),
};

/** Technologies by their level. */
export const levelGlyphs = {
  I: glyph(paths.techno1Path, 23, 100, 0.8),
  II: glyph(paths.techno2Path, 58, 100, 0.8),
  III: glyph(paths.techno3Path, 94, 100, 0.8),
  IV: glyph(paths.techno4Path, 130, 100, 0.8),
};

/** What decides a tie. */
export const food = glyph(paths.foodPath, 100, 97, 0.67);
export const ore = glyph(paths.orePath, 97, 100, 0.67);
export const population = glyph(paths.populationPath, 52, 100, 0.8);
export const oreToken = glyph(paths.oreTokenPath, 100, 82, 0.8);
