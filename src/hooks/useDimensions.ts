import { useAnimatedStyle } from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useKeyboardProgress } from "@/platform/keyboard";
import { useOrientation } from "@/platform/orientation";
import { useScreenSize } from "@/platform/screen";
import { sc, sg } from "@/theme";
import { screenMetrics } from "./screenMetrics";

export type { ScreenMetrics } from "./screenMetrics";
export { useOrientation };

export function useDimensions() {
  const { width, height } = useScreenSize();
  const insets = useSafeAreaInsets();
  // Not among the arguments: the compiler could not remember the sizes then, and every card would be redrawn.
  const orientation = useOrientation();
  return screenMetrics({ width, height, insets }, orientation);
}

/** How far a scroll view grows over the tab bar while the keyboard covers it. */
export function keyboardTravel(heightTabBar: number, optionalOffset?: number | "withLaunchButtonOffset") {
  const extra =
    optionalOffset === "withLaunchButtonOffset"
      ? sg.paddingBottomScrollView + sc.buttonWide.height
      : (optionalOffset ?? 0);
  return heightTabBar - sg.paddingScreenContainer + extra;
}

/** The bottom margin of a scrolling form or score sheet, following the keyboard's own motion. */
export function useKeyboardAwareScrollViewStyle(optionalOffset?: number | "withLaunchButtonOffset") {
  const { heightTabBar } = useDimensions();
  const progress = useKeyboardProgress();
  const offset = keyboardTravel(heightTabBar, optionalOffset);
  return useAnimatedStyle(() => ({ marginBottom: -progress.value * offset }));
}
