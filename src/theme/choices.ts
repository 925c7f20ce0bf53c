/*
 * Holds the options of the clock and display order fields, each with its stored value and a
 * background for both modes. The fields step through the arrays, so moving an entry changes what
 * the next press brings.
 */
import type { ClockValue, DisplayOrder } from "@/core/records";
import { type ColorRole, colors, type ThemedColor } from "./colors";

/**
 * Joins both sides of one role, so the colours stay defined in one table: "iconInstantTimer" gives
 * red 400 for light and red 700 for dark.
 */
const themed = (role: ColorRole): ThemedColor => ({ light: colors.light[role], dark: colors.dark[role] });

export type ClockItem = { slug: string; value: ClockValue; backgroundColor: ThemedColor };
export type DisplayOrderItem = { value: DisplayOrder; backgroundColor: ThemedColor };

/** In the order in which the clock field steps through them. */
export const clockItems: ClockItem[] = [
  {
    slug: "clockInstantStopwatch",
    value: "instantStopwatch",
    backgroundColor: themed("iconInstantStopwatch"),
  },
  {
    slug: "clockContinuousStopwatch",
    value: "continuousStopwatch",
    backgroundColor: themed("iconContinuousStopwatch"),
  },
  { slug: "clockInstantTimer", value: "instantTimer", backgroundColor: themed("iconInstantTimer") },
  { slug: "clockContinuousTimer", value: "continuousTimer", backgroundColor: themed("iconContinuousTimer") },
];

/** In the order in which the display order field steps through them. */
export const displayOrderItems: DisplayOrderItem[] = [
  { value: "standard", backgroundColor: themed("iconDisplayOrderStandard") },
  { value: "ranking", backgroundColor: themed("iconDisplayOrderRanking") },
  { value: "reverseRanking", backgroundColor: themed("iconDisplayOrderReverseRanking") },
];
