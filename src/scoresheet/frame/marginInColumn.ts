import { scale } from "@/theme";
import type { Look } from "../style/specificStyle";

/** Beside names and totals: clear of the lines along their column, of thick ones the more, or of their boxes. */
export function marginInColumn({ thickness = 0, thicknessLarge = 0, gapHorizontal = 0 }: Look) {
  const extra = Math.max(0, thickness - scale(2), thicknessLarge - scale(2));
  return scale(2) + thickness + extra + gapHorizontal;
}
