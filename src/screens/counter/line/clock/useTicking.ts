import { useEffect, useEffectEvent } from "react";
import { useStoreGlobalSettings } from "@/core/stores";
import { useTimerAlert } from "@/hooks";
import type { CardProps } from "../../cardProps";
import { advanceClock, isTimer, resetInstantClock, timeOf } from "./clockActions";
import { everySecond } from "./everySecond";

/** Lets a player's clock run, announces a timer's end and puts the clock of a single turn back. */
export function useTicking({ player, settings, gameId }: CardProps, isRunning: boolean) {
  const { uuid } = player;
  const { clockValue, instantTimerValue } = settings;
  const announceEnd = useTimerEnd();

  // Besides when it goes away: the game may have been left with this clock still on.
  useEffect(() => {
    resetInstantClock(gameId, uuid, settings);
    return () => resetInstantClock(gameId, uuid, settings);
  }, [gameId, uuid, clockValue, instantTimerValue]);

  const start = useEffectEvent(() => {
    if (isTimer(clockValue) && timeOf(uuid) === 0) announceEnd();
  });
  const advance = useEffectEvent((seconds: number) => {
    if (advanceClock(uuid, clockValue, seconds)) announceEnd();
  });
  useEffect(() => {
    if (!isRunning) return;
    start();
    return everySecond((seconds) => advance(seconds));
  }, [isRunning, uuid, clockValue]);
}

/** Announces the end of a timer as the user has set it. */
function useTimerEnd() {
  const { timerSound, timerVibration } = useTimerAlert();
  return () => {
    const { timerEndAlert } = useStoreGlobalSettings.getState().globalSettings;
    if (timerEndAlert === "SoundOnly" || timerEndAlert === "SoundAndVibration") timerSound();
    if (timerEndAlert === "VibrationOnly" || timerEndAlert === "SoundAndVibration") timerVibration();
  };
}
