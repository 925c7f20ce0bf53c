import { StyleSheet } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useDimensions } from "@/hooks";
import { scale } from "@/theme";
import { useSheet } from "../../frame/sheet";

type SquaredPaperProps = {
  /** How many squares it is high, and how many more it begins above the place that holds it. */
  squares: number;
  above?: number;
};

/** The paper on which the whole sheet is drawn: three squares to a row. */
export function SquaredPaper({ squares, above = 0 }: SquaredPaperProps) {
  const { look, layout } = useSheet();
  const { widthScreen } = useDimensions();
  const side = layout.heightPlayerLine / 3;
  const height = (above + squares) * side;
  const linesUpTo = (end: number) => Array.from({ length: Math.ceil(end) }, (_, line) => line * side);
  const upright = linesUpTo(widthScreen / side).map((x) => `M${x} 0V${height}`);
  const level = linesUpTo(above + squares).map((y) => `M0 ${y}H${widthScreen}`);

  return (
    <Svg aria-hidden width={widthScreen} height={height} style={[styles.paper, { top: -above * side }]}>
      <Path d={[...upright, ...level].join("")} stroke={look.color1} strokeWidth={scale(1.5)} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  paper: { position: "absolute", left: 0, zIndex: -2, pointerEvents: "none" },
});
