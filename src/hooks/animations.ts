import { useEffect } from "react";
import Animated, {
  type SharedValue,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { sc, scale } from "@/theme";
import { useStyleCard } from "./useCard";

/** The scroll position of a scroll view, and what that view needs to tell it. */
export function useScrollViewAnim() {
  const animatedRef = useAnimatedRef<Animated.ScrollView>();
  const offsetY = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler((event) => {
    offsetY.set(event.contentOffset.y);
  });
  return { offsetY, scrollHandler, animatedRef };
}

/** A bar that grows with the scroll position up to a height. */
export function useBarAnim(offsetY: SharedValue<number>, height: number) {
  return { heightValue: useDerivedValue(() => Math.min(offsetY.value, height)) };
}

const duration = sc.buttonContainer.animation;

/** The statistics button sinks onto its shadow while it is pressed. */
export function useAnimButton(numberOfPlayers: number) {
  const { shadowOffsetButton } = useStyleCard({ numberOfPlayers });
  const isPressed = useSharedValue(false);
  const shift = useDerivedValue(() => withTiming(isPressed.value ? shadowOffsetButton : 0, { duration }));
  const animatedStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: shift.value }, { translateY: shift.value }],
  }));
  return { isPressed, animatedStyle };
}

/** The text of a field's error slides up while it shows. */
export function useControllerTextInputAnim(hasError: boolean) {
  const translateY = useSharedValue(0);
  useEffect(() => {
    translateY.set(withTiming(hasError ? scale(-5) : 0, { duration: sc.errorMessage.duration }));
  }, [hasError, translateY]);
  return { animatedStyle: useAnimatedStyle(() => ({ transform: [{ translateY: translateY.value }] })) };
}
