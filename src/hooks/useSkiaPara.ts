import { isCJKHT } from "@/core/language";
import { useStoreUI } from "@/core/stores";
import type { OutlinedTextProps } from "@/platform/OutlinedText";

type Paragraph = {
  fontSizeRectified: number;
  text: string;
  color: string;
  outlineWidth?: number;
  colorOutline: string;
  colorShadow: string;
  /** Anything but "left" and "right" centres. */
  textAlign?: string;
  maxLines?: number;
  ellipsis?: string;
};

/** What `OutlinedText` draws; null until the font is there. */
export function useSkiaPara(paragraph: Paragraph) {
  const hasFont = useStoreUI((state) => state.skFont !== null);
  const { fontSizeRectified, textAlign, outlineWidth = 0, maxLines = 1, ellipsis, ...rest } = paragraph;
  if (!hasFont) return null;

  return {
    ...rest,
    fontSize: fontSizeRectified,
    outlineWidth,
    maxLines,
    textAlign: textAlign === "left" || textAlign === "right" ? textAlign : "center",
    // In these scripts an ellipsis takes the place of a whole word.
    ellipsis: isCJKHT ? "" : ellipsis,
  } satisfies Partial<OutlinedTextProps>;
}
