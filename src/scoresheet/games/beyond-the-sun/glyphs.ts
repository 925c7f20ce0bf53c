import { drawing } from "../../items";
import * as paths from "./paths";

/** Points, one or more or as many as a card says. */
export const pointGlyphs = {
  "1": drawing(paths.point1Path, 100, 100),
  "2": drawing(paths.point2Path, 100, 100),
  "3": drawing(paths.point3Path, 100, 100),
  "?": drawing(paths.pointUnknownPath, 100, 100),
};

/** Technologies by their level. */
export const levelGlyphs = {
  I: drawing(paths.techno1Path, 23, 100, 0.8),
  II: drawing(paths.techno2Path, 58, 100, 0.8),
  III: drawing(paths.techno3Path, 94, 100, 0.8),
  IV: drawing(paths.techno4Path, 130, 100, 0.8),
};

/** What decides a tie. */
export const food = drawing(paths.foodPath, 100, 97, 0.67);
export const ore = drawing(paths.orePath, 97, 100, 0.67);
export const population = drawing(paths.populationPath, 52, 100, 0.8);
export const oreToken = drawing(paths.oreTokenPath, 100, 82, 0.8);
