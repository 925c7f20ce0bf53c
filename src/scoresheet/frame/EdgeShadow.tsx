import { useId } from "react";
import { StyleSheet, type ViewStyle } from "react-native";
import Svg, { Defs, LinearGradient, Rect, Stop } from "react-native-svg";
import { scale } from "@/theme";

type EdgeShadowProps = {
  /** True is the usual, light one. */
  opacity: boolean | number;
  /** The edge at which it is darkest. */
  from: "top" | "bottom";
  height?: number;
  style?: ViewStyle;
};

/** A shadow across the sheet that begins at one edge and fades away from it. */
export function EdgeShadow({ opacity, from, height = scale(10), style }: EdgeShadowProps) {
  const id = useId();
  const strength = opacity === true ? 0.15 : Number(opacity);
  const [first, last] = from === "top" ? [strength, 0] : [0, strength];
  return (
    <Svg aria-hidden width="100%" height={height} style={[styles.shadow, { [from]: 0 }, style]}>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#000" stopOpacity={first} />
          <Stop offset="1" stopColor="#000" stopOpacity={last} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${id})`} />
    </Svg>
  );
}

const styles = StyleSheet.create({ shadow: { position: "absolute", pointerEvents: "none" } });
