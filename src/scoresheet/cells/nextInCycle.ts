import type { ScoreCell } from "@/core/records";

/** The step after a cell's value; the first one after the last, and after what is no step at all. */
export function nextInCycle(cycle: readonly ScoreCell[], value: ScoreCell): ScoreCell {
  // Where nothing is no step of its own, an empty cell stands at 0.
  const step = value === "" && !cycle.includes("") ? 0 : value;
  return cycle[cycle.indexOf(step) + 1] ?? cycle[0]!;
}
