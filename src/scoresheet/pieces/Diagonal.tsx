import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Svg, { Line } from "react-native-svg";
import { colors } from "@/theme";
import { useSheet } from "../frame/sheet";

type DiagonalProps = {
  width: number;
  height: number;
  /** As the sheet's other dashed lines. */
  isDashed?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** A line of the sheet from the upper right corner of a box to the lower left one. */
export function Diagonal({ width, height, isDashed, style }: DiagonalProps) {
  const { look, mode } = useSheet();
  return (
    <Svg aria-hidden width={width} height={height} style={[styles.line, style]}>
      <Line
        x1={width}
        y1={0}
        x2={0}
        y2={height}
        stroke={look.borderColor ?? colors[mode].borderScoreSheet}
        strokeWidth={0.75 * (look.thickness ?? 0)}
        strokeDasharray={isDashed ? look.borderDashed?.strokeDasharray : undefined}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({ line: { pointerEvents: "none" } });
