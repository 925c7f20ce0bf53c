import { errorNotification } from "@/platform/haptics";
import { useTimerSound } from "@/platform/timerSound";

/** The alerts of a countdown that has reached zero. */
export function useTimerAlert() {
  const { restart } = useTimerSound();
  return {
    timerSound: () => {
      restart();
      return true;
    },
    timerVibration: () => {
      errorNotification();
      return true;
    },
  };
}
