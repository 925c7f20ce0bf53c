import { setAudioModeAsync, useAudioPlayer } from "expo-audio";

const ignore = () => {};

// Like an alarm clock's: heard on a silenced phone too, and the players' music goes on.
setAudioModeAsync({ playsInSilentMode: true, interruptionMode: "mixWithOthers" }).catch(ignore);

/** The packaged sound of a timer's end. */
export function useTimerSound() {
  const player = useAudioPlayer(require("../../assets/sounds/timer.mp3"));
  return {
    restart() {
      // After its end a player has nothing to play until it is back at the start.
      player
        .seekTo(0)
        .finally(() => player.play())
        .catch(ignore);
    },
  };
}
