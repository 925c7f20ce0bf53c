import { narrowDigits } from "@/core/narrowDigits";

const minute = 60_000;

/** The parts of a duration that can be typed: each its length, its largest value and its unit's text. */
export const durationUnits = [
  { name: "days", length: 1440 * minute, max: 99, unit: "ButtonHistory.d" },
  { name: "hours", length: 60 * minute, max: 23, unit: "ButtonHistory.h" },
  { name: "minutes", length: minute, max: 59, unit: "ButtonHistory.min" },
] as const;

export type DurationPart = (typeof durationUnits)[number]["name"];
type DurationParts = Record<DurationPart, number>;
type TypedParts = Record<DurationPart, string>;

export const nothingTyped: TypedParts = { days: "", hours: "", minutes: "" };

export function partsOf(duration: number): DurationParts {
  const minutes = Math.floor(duration / minute);
  return {
    days: Math.floor(minutes / 1440),
    hours: Math.floor((minutes % 1440) / 60),
    minutes: minutes % 60,
  };
}

export function canBeTyped(text: string, max: number) {
  const digits = narrowDigits(text);
  return /^\d*$/.test(digits) && Number(digits) <= max;
}

/** What is typed replaces its part; everything else, the seconds too, stays. */
export function durationWith(typed: TypedParts, duration: number) {
  const parts = partsOf(duration);
  return durationUnits.reduce(
    (sum, { name, length }) =>
      sum + (typed[name] === "" ? parts[name] : Number(narrowDigits(typed[name]))) * length,
    duration % minute,
  );
}
