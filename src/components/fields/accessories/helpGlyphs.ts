/** Drawn in one colour; `coeff` is the share of its box that the drawing takes. */
type Glyph = { type: "vector"; path: string; width: number; height: number; coeff: number };

/** A question mark in a rhombus: opens a field's explanation. */
export const helpOutlinePath =
  "M10.3 .7A2.4 2.4 0 0 1 13.7 .7L23.3 10.3A2.4 2.4 0 0 1 23.3 13.7L13.7 23.3A2.4 2.4 0 0 1 10.3 23.3L.7 13.7A2.4 2.4 0 0 1 .7 10.3ZM2.12 11.72A.4 .4 0 0 0 2.12 12.28L11.72 21.88A.4 .4 0 0 0 12.28 21.88L21.88 12.28A.4 .4 0 0 0 21.88 11.72L12.28 2.12A.4 .4 0 0 0 11.72 2.12ZM8.55 9.55A3.45 3.45 0 1 1 14.44 11.99A1 1 0 0 1 13.03 10.58A1.45 1.45 0 1 0 10.55 9.55A1 1 0 0 1 8.55 9.55ZM14.47 11.95L12.74 13.87A1 1 0 0 1 11.26 12.53L12.99 10.61A1 1 0 0 1 14.47 11.95ZM13 13.14L13 13.7A1 1 0 0 1 11 13.7L11 13.14A1 1 0 0 1 13 13.14ZM10.75 17a1.25 1.25 0 1 1 2.5 0a1.25 1.25 0 1 1 -2.5 0Z";
/**
 * HelpIcon builds its viewBox from width and height, so they must match the coordinates of the
 * path: this one is drawn on a 24 by 24 grid and scaled from there. The inner rhombus runs in the
 * opposite direction to the outer one, which leaves a hole under SVG's default fill rule.
 * Reversing either would fill the frame and hide the question mark.
 */
export const helpOutline: Glyph = { type: "vector", path: helpOutlinePath, width: 24, height: 24, coeff: 1 };

/** A framed list: opens the games list. */
export const listOutlinePath =
  "M7 4h10a3 3 0 0 1 3 3v10a3 3 0 0 1 -3 3h-10a3 3 0 0 1 -3 -3v-10a3 3 0 0 1 3 -3ZM7 5.8a1.2 1.2 0 0 0 -1.2 1.2v10a1.2 1.2 0 0 0 1.2 1.2h10a1.2 1.2 0 0 0 1.2 -1.2v-10a1.2 1.2 0 0 0 -1.2 -1.2ZM7.8 7.6h.8a.5 .5 0 0 1 .5 .5v.8a.5 .5 0 0 1 -.5 .5h-.8a.5 .5 0 0 1 -.5 -.5v-.8a.5 .5 0 0 1 .5 -.5ZM11.1 7.6h5.1a.5 .5 0 0 1 .5 .5v.8a.5 .5 0 0 1 -.5 .5h-5.1a.5 .5 0 0 1 -.5 -.5v-.8a.5 .5 0 0 1 .5 -.5ZM7.8 11.1h.8a.5 .5 0 0 1 .5 .5v.8a.5 .5 0 0 1 -.5 .5h-.8a.5 .5 0 0 1 -.5 -.5v-.8a.5 .5 0 0 1 .5 -.5ZM11.1 11.1h5.1a.5 .5 0 0 1 .5 .5v.8a.5 .5 0 0 1 -.5 .5h-5.1a.5 .5 0 0 1 -.5 -.5v-.8a.5 .5 0 0 1 .5 -.5ZM7.8 14.6h.8a.5 .5 0 0 1 .5 .5v.8a.5 .5 0 0 1 -.5 .5h-.8a.5 .5 0 0 1 -.5 -.5v-.8a.5 .5 0 0 1 .5 -.5ZM11.1 14.6h5.1a.5 .5 0 0 1 .5 .5v.8a.5 .5 0 0 1 -.5 .5h-5.1a.5 .5 0 0 1 -.5 -.5v-.8a.5 .5 0 0 1 .5 -.5Z";
/**
 * The same grid of 24 lets HelpIcon swap the two glyphs without changing its size. Here too the
 * inner edge of the frame runs against the outer one to stay hollow.
 */
export const listOutline: Glyph = { type: "vector", path: listOutlinePath, width: 24, height: 24, coeff: 1 };
