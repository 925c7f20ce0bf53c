import type { ReactNode } from "react";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { easeInOut } from "@/theme";

/** Fades its children in when they appear and out when they go. */
export function AnimatedViewFade({ children, duration = 100 }: { children: ReactNode; duration?: number }) {
  return (
    <Animated.View
      entering={FadeIn.duration(duration).easing(easeInOut)}
      exiting={FadeOut.duration(duration).easing(easeInOut)}
    >
      {children}
    </Animated.View>
  );
}
