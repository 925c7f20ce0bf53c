import type { ClockValue } from "@/core/records";

type Timer = "instantTimer" | "continuousTimer";

/** Timers count down from seconds that the user types. */
export const isTimer = (clock: ClockValue): clock is Timer =>
  clock === "instantTimer" || clock === "continuousTimer";

/** The form's field of a timer's seconds. */
export const secondsOf = (timer: Timer) => `${timer}Value` as const;
