import { Asset } from "expo-asset";
import { useEffect, useState } from "react";

/** The packaged sound of a timer's end. */
export function useTimerSound() {
  const [sound] = useState(() => {
    const element = new Audio(Asset.fromModule(require("../../assets/sounds/timer.mp3")).uri);
    element.preload = "auto";
    return element;
  });
  useEffect(() => () => sound.pause(), [sound]);

  return {
    restart() {
      sound.currentTime = 0;
      // A browser refuses a sound on a page that was never touched.
      sound.play().catch(() => {});
    },
  };
}
