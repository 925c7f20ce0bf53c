/**
 * SVG outlines of two stacked bars and of a single one; the sizes given where they are drawn, 22
 * by 18 and 16 by 7, have to match them.
 */
export const totalPath = "M0 0h22v6h-22z m0 12h22v6h-22z";
export const minusPath = "M0 0h16v7h-16z";
