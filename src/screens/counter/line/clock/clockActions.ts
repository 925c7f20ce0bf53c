import { clockStart } from "@/core/clock";
import { toNumber } from "@/core/ranking";
import type { ClockValue, CounterSettings } from "@/core/records";
import { useStoreCounter } from "@/core/stores";
import { livePlayer } from "@/hooks";

export const isTimer = (clock: ClockValue) => clock === "instantTimer" || clock === "continuousTimer";

/** These measure one turn: they start afresh each time they are shown. */
export const isInstant = (clock: ClockValue) => clock === "instantTimer" || clock === "instantStopwatch";

export const timeOf = (uuid: string) => livePlayer(uuid)?.time ?? 0;

/** Lets a player's clock go on, and tells whether a timer has come to its end on the way. */
export function advanceClock(uuid: string, clockValue: ClockValue, seconds: number): boolean {
  const { updateTimePlayer } = useStoreCounter.getState();
  const before = timeOf(uuid);
  const missed = seconds - 1;
  if (missed > 0) updateTimePlayer({ uuid, resetValue: before + (isTimer(clockValue) ? -missed : missed) });
  updateTimePlayer({ uuid, clockValue });
  return isTimer(clockValue) && before > 0 && timeOf(uuid) <= 0;
}

export const resetClock = (uuid: string, settings: CounterSettings) =>
  useStoreCounter.getState().updateTimePlayer({ uuid, resetValue: toNumber(clockStart(settings)) });

/** Puts the clock of one turn back, unless the game has another clock by now or another game is played. */
export function resetInstantClock(gameId: string, uuid: string, settings: CounterSettings) {
  const { currentGame } = useStoreCounter.getState();
  const start = toNumber(clockStart(settings));
  if (!isInstant(settings.clockValue) || currentGame?.id !== gameId || timeOf(uuid) === start) return;
  const isSameClock =
    currentGame.settings.clockValue === settings.clockValue &&
    toNumber(clockStart(currentGame.settings)) === start;
  if (isSameClock) resetClock(uuid, settings);
}
