import type { ScoreDrawing } from "../items";

/** One path to fill; where it labels a row, with a word among the texts for rows that a screen reader says. */
export const drawing = (
  path: string,
  width: number,
  height: number,
  coeff = 1,
  word?: string,
): ScoreDrawing => ({ type: "vector", path, width, height, coeff, label: word && `Rows.${word}` });
