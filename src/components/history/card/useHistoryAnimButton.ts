/*
 * Turns a card over with one shared angle, 0 for the front and 180 for the back, which is animated
 * whenever `isFlipped` changes.
 */
import { useEffect } from "react";
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { sc } from "@/theme";

const turning = { duration: sc.buttonWide.durationRotate, easing: Easing.inOut(Easing.quad) };

/** Turns a card's two faces about its horizontal axis. */
export function useHistoryAnimButton(isFlipped: boolean) {
  const angle = useSharedValue(isFlipped ? 180 : 0);
  useEffect(() => {
    angle.set(withTiming(isFlipped ? 180 : 0, turning));
  }, [isFlipped, angle]);

  // The back runs half a turn ahead of the front: at 0 they stand at 0 and 180 degrees, at 180
  // they stand at 180 and 360.
  return {
    regularCardAnimatedStyle: useAnimatedStyle(() => ({ transform: [{ rotateX: `${angle.value}deg` }] })),
    flippedCardAnimatedStyle: useAnimatedStyle(() => ({
      transform: [{ rotateX: `${180 + angle.value}deg` }],
    })),
  };
}
