/*
 * Writes the given changes straight into the DOM element behind a view; without a view nothing
 * happens, and what is left out keeps its value.
 */
import type { Change, Changeable } from "./changeDirectly.types";

export const changeDirectly = (view: Changeable, { text, opacity, scale, translate }: Change) => {
  const element = view as unknown as HTMLInputElement | null;
  if (!element) return;
  if (text !== undefined) element.value = text;
  const { style } = element;
  if (opacity !== undefined) style.opacity = `${opacity}`;
  if (scale !== undefined) style.scale = `${scale}`;
  if (translate) style.translate = `${translate.x}px ${translate.y}px`;
};
