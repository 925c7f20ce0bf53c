/*
 * Draws a black gradient that fades downwards and uncovers it according to the scroll offset. The
 * picture keeps its full height while the clipped view around it grows, so the shadow is revealed,
 * not stretched.
 */
import { StyleSheet } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import Svg, { Defs, LinearGradient, Rect, Stop } from "react-native-svg";
import { useBarAnim, useDimensions } from "@/hooks";
import { scale, u } from "@/theme";

const height = scale(10);

/** The shadow that a dialog's fixed title throws on the list scrolled under it. */
export function ShadowScrollView({ offsetY }: { offsetY: SharedValue<number> }) {
  const width = 0.9 * useDimensions().widthScreen - scale(6);
  const { heightValue } = useBarAnim(offsetY, height);
  // A negative height is cut to 0, which hides the shadow entirely.
  const animatedStyle = useAnimatedStyle(() => ({ height: Math.max(heightValue.value, 0) }));

  return (
    <Animated.View style={[styles.shadow, { width }, animatedStyle]}>
      <Svg width={width} height={height}>
        <Defs>
          <LinearGradient id="scrollShadow" x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor="#000" stopOpacity="0.3" />
            <Stop offset="1" stopColor="#000" stopOpacity="0" />
          </LinearGradient>
        </Defs>
        <Rect width={width} height={height} fill="url(#scrollShadow)" />
      </Svg>
    </Animated.View>
  );
}

/**
 * With top at 100% the shadow starts at its parent's bottom edge and takes no room in the layout.
 * Touches pass through it to the list.
 */
const styles = StyleSheet.create({
  shadow: {
    ...u.z10,
    position: "absolute",
    top: "100%",
    alignSelf: "center",
    overflow: "hidden",
    pointerEvents: "none",
  },
});
