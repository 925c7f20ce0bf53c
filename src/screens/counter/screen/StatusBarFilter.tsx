/*
 * Draws a band at the top edge whose height follows the list's scroll offset, so that it grows as
 * the cards move up and never gets taller than the status bar.
 */
import { StyleSheet } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useDimensions, useMode } from "@/hooks";
import { colors, u } from "@/theme";

type StatusBarFilterProps = { offsetY: SharedValue<number>; backgroundColor?: string };

/** Covers what scrolls under the status bar. */
export function StatusBarFilter({ offsetY, backgroundColor }: StatusBarFilterProps) {
  const { counterStatusBar } = colors[useMode()];
  const { heightStatusBar } = useDimensions();
  // With a status bar of 40, an offset of 15 gives a height of 15 and an offset of 300 gives 40. A
  // list pulled down has a negative offset, which is held at 0.
  const growing = useAnimatedStyle(() => ({
    height: Math.min(Math.max(offsetY.value, 0), heightStatusBar),
  }));
  return (
    <Animated.View
      style={[
        styles.band,
        u.zStatusBarFilter,
        { backgroundColor: backgroundColor ?? counterStatusBar },
        growing,
      ]}
    />
  );
}

const styles = StyleSheet.create({
  band: { position: "absolute", top: 0, width: "100%", pointerEvents: "none" },
});
