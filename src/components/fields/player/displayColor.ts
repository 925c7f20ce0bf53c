import type { PlayerColor, ThemeMode } from "@/core/records";
import { colors } from "@/theme";

/** A player's colour as swatches show it: black and white at their fullest. */
export function displayColor(mode: ThemeMode, color: PlayerColor) {
  if (mode === "dark" && color === "black") return "#111111";
  if (mode === "light" && color === "white") return "#ffffff";
  return colors[mode][color];
}
