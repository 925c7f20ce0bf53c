import type { CardStyles } from "@/hooks";

/** The widest digits and signs take this share of the font size, what groups digits half of it. */
const widthOfDigit = 0.64;
const widthOf = (text: string) => widthOfDigit * (text.length - 0.5 * (text.match(/[^\d+-]/g)?.length ?? 0));

/** Long texts shrink until a button holds them; those of up to three characters all have one size. */
export const fontSizeOf = (text: string, { heightLineCard, widthButton }: CardStyles) =>
  Math.min(0.4 * heightLineCard, (0.9 * widthButton) / Math.max(widthOf("+10"), widthOf(text)));
