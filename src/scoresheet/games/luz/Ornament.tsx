/*
 * Draws a strip that repeats a 24 by 10 tile across the full width. The tile is defined once as a
 * pattern, a rectangle is filled with it by id, and the caller's style places the strip.
 */
import { useId } from "react";
import { StyleSheet, type ViewStyle } from "react-native";
import Svg, { Circle, Defs, Path, Pattern, Rect } from "react-native-svg";
import { scale } from "@/theme";

/** A woven band across the screen: rays of light between lozenges. */
export function Ornament({ style }: { style: ViewStyle }) {
  // LuzSheet shows two bands at once, so each pattern needs its own id.
  const id = useId();
  // The tile is 2.4 times as wide, the ratio of its viewBox, which keeps the shapes undistorted.
  const height = scale(10);
  return (
    <Svg aria-hidden width="100%" height={height} style={[styles.band, style]}>
      <Defs>
        <Pattern
          id={id}
          width={2.4 * height}
          height={height}
          viewBox="0 0 24 10"
          patternUnits="userSpaceOnUse"
        >
          <Rect width={24} height={10} fill="#4e3e74" />
          <Path d="M0 1.5L4 5L0 8.5ZM24 1.5L20 5L24 8.5Z" fill="#e6b18b" />
          <Path d="M12 1L16 9H8ZM6 6L7.5 9H4.5ZM18 6L19.5 9H16.5Z" fill="#f3d27a" />
          <Circle cx={12} cy={6.6} r={1.3} fill="#4e3e74" />
        </Pattern>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

const styles = StyleSheet.create({ band: { position: "absolute", pointerEvents: "none" } });
