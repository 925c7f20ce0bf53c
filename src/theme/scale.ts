import { roundToPixel, screenSize } from "@/platform/screen";

/** The shorter side, in layout points, of the screen that the design was drawn for. */
const designWidth = 350;
/** Tablets and desktop windows get more room, not ever larger letters. */
const maxFactor = 1.4;

export const scaleFactor = (shorterSide: number) => Math.min(shorterSide / designWidth, maxFactor);

const { width, height } = screenSize();
const factor = scaleFactor(Math.min(width, height));

/** Layout size of a design size, on a whole number of physical pixels. */
export const scale = (size: number) => roundToPixel(size * factor);

/** Moves the solid shadow block down and to the right of its owner. */
export const shadowTranslate = (offset: number, on = true) => {
  const shift = on ? offset : 0;
  return { transform: [{ translateX: shift }, { translateY: shift }] };
};
