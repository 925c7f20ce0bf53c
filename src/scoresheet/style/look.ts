/*
 * Walks a style recursively and replaces each light and dark pair with its value for one mode.
 */
import type { ThemeMode } from "@/core/records";
import type { Look, SpecificStyle } from "./specificStyle";

/** The style's side for one display mode. */
export const lookOf = (style: SpecificStyle, mode: ThemeMode) => sideOf(style, mode) as Look;

function sideOf(value: unknown, mode: ThemeMode): unknown {
  if (Array.isArray(value)) return value.map((entry) => sideOf(entry, mode));
  if (typeof value !== "object" || value === null) return value;
  const entries = Object.entries(value);
  // A pair that lacks the wanted side gives undefined, and so does an empty object.
  if (entries.every(([key]) => key === "light" || key === "dark"))
    return (value as Record<string, unknown>)[mode];
  return Object.fromEntries(entries.map(([key, entry]) => [key, sideOf(entry, mode)]));
}
