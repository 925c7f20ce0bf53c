import type { CounterSettings } from "./records";

/** Where a player's clock starts, in seconds. */
export function clockStart(settings: CounterSettings): number {
  if (settings.clockValue === "instantTimer") return settings.instantTimerValue;
  if (settings.clockValue === "continuousTimer") return settings.continuousTimerValue;
  return 0;
}
