import type { ThemedColor } from "@/theme";

/** The look of one catalogue game. */
export type SpecificStyle = {
  /** The counter tab's icon and label while the game is the current one. */
  tab: ThemedColor;
};

/** By catalogue slug. */
export const specificStyles: Record<string, SpecificStyle> = {};
