import { useSyncExternalStore } from "react";
import type { TextStyle } from "react-native";
import type { Letters } from "./fitText";

/** Large letters are measured more exactly. */
const measuredSize = 100;

const context = document.createElement("canvas").getContext("2d")!;
// Without it the widths of small letters are rounded, and not in proportion to their size.
context.textRendering = "geometricPrecision";
let measuredFont = "";

function measure(font: string, text: string) {
  if (font !== measuredFont) {
    // The language decides which face lends the letters that the font lacks.
    context.canvas.lang = document.documentElement.lang;
    context.font = font;
    measuredFont = font;
  }
  return context.measureText(text);
}

/** By fonts written as in CSS. */
const known = new Map<string, Letters>();

function lettersOf(font: string): Letters {
  const measured = known.get(font);
  if (measured) return measured;

  const { fontBoundingBoxAscent, fontBoundingBoxDescent } = measure(font, "");
  const widths = new Map<string, number>();
  const letters = {
    lineHeight: (fontBoundingBoxAscent + fontBoundingBoxDescent) / measuredSize,
    widthOf: (text: string) => {
      let width = widths.get(text);
      if (width === undefined) {
        width = measure(font, text).width / measuredSize;
        widths.set(text, width);
      }
      return width;
    },
  };
  known.set(font, letters);
  return letters;
}

// A face is fetched by the first text that needs it, which was measured in another one until then.
document.fonts?.addEventListener("loadingdone", ({ fontfaces }) => {
  const families = fontfaces.map((face) => face.family.replaceAll('"', ""));
  for (const font of known.keys()) if (families.some((family) => font.includes(family))) known.delete(font);
});

const subscribe = (onChange: () => void) => {
  document.fonts.addEventListener("loadingdone", onChange);
  return () => document.fonts.removeEventListener("loadingdone", onChange);
};

/** The letters of a style's font: others once its face has come, so that texts are fitted again. */
export function useLetters({
  fontStyle = "normal",
  fontWeight = "normal",
  fontFamily = "system-ui",
}: TextStyle) {
  const font = `${fontStyle} ${fontWeight} ${measuredSize}px ${fontFamily}`;
  return useSyncExternalStore(subscribe, () => lettersOf(font));
}
