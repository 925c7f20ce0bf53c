import type { ReactNode } from "react";
import Animated, { Easing, FadeIn, FadeOut } from "react-native-reanimated";

/** In and out like a parabola; browsers know curves by their points only. */
const easing = Easing.bezier(0.455, 0.03, 0.515, 0.955);

/** Fades its children in when they appear and out when they go. */
export function AnimatedViewFade({ children, duration = 100 }: { children: ReactNode; duration?: number }) {
  return (
    <Animated.View
      entering={FadeIn.duration(duration).easing(easing)}
      exiting={FadeOut.duration(duration).easing(easing)}
    >
      {children}
    </Animated.View>
  );
}
