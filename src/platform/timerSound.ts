import { useAudioPlayer } from "expo-audio";

/** The packaged sound of a timer's end. */
export function useTimerSound() {
  const player = useAudioPlayer(require("../../assets/sounds/timer.mp3"));
  return {
    restart() {
      player.seekTo(0).catch(() => {});
      player.play();
    },
  };
}
