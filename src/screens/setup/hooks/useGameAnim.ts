/*
 * Keeps the scroll offset and the button's progress as shared values, so scrolling animates the
 * button without redrawing the form.
 */
import {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useDimensions } from "@/hooks";
import { sf } from "@/theme";

const { animDuration, animTolerance } = sf.gamesScreen;

/** Widens the launch button (from 0 to 1) once the form's end is in sight. */
export function useGameAnim(heightContent: number) {
  const { heightLayout } = useDimensions();
  const scrollOffset = useSharedValue(0);
  const progressValue = useSharedValue(0);

  useAnimatedReaction(
    () => {
      const isWhollyInSight = heightContent < heightLayout;
      // Pixels still below the screen: a content of 1000 on a layout of 600, scrolled by 380,
      // leaves 20.
      const left = Math.floor(heightContent - heightLayout) - scrollOffset.value;
      return isWhollyInSight || left < animTolerance ? 1 : 0;
    },
    (target, former) => {
      // Acts on a change of target alone; otherwise every scroll event would start the animation
      // again.
      if (target !== former) progressValue.value = withTiming(target, { duration: animDuration });
    },
    [heightContent, heightLayout],
  );

  const scrollHandler = useAnimatedScrollHandler((event) => {
    scrollOffset.value = event.contentOffset.y;
  });
  return { scrollHandler, progressValue };
}
