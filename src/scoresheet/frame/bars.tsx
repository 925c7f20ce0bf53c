import { Fragment } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Line } from "react-native-svg";
import { useDimensions } from "@/hooks";
import { colors } from "@/theme";
import type { ColumnZone, SheetLines } from "../style/lines";
import type { Look } from "../style/specificStyle";
import { useSheet } from "./sheet";

type Place = {
  horizontal?: boolean;
  vertical?: boolean;
  /** Its length: points, the parent's whole side, or the screen's. */
  size?: number | "100%" | "screen";
  color?: string;
  /** In the sheet's other colour for lines. */
  secondary?: boolean;
  top?: number;
  bottom?: number;
  left?: number;
  /** The edge of the parent along which a horizontal bar lies. */
  position?: "top" | "bottom";
};

type Weight = { thin?: boolean; large?: boolean };

/** One solid line of the sheet, laid over whatever holds it. */
export function BorderView(props: Place & Weight) {
  const { look } = useSheet();
  const length = useLength(props);
  const backgroundColor = useColor(props);
  const thickness = thicknessOf(look, props);
  if (!thickness) return null;

  const [width, height] = props.horizontal ? [length, thickness] : [thickness, length];
  return <View style={[styles.bar, { width, height, backgroundColor }, offsets(props)]} />;
}

/** The same as a row of dashes, twice as thick. */
export function BorderDashed(props: Place) {
  const { look } = useSheet();
  const length = useLength(props);
  const color = useColor(props);
  const stroke = 2 * (look.thickness ?? 0);
  const [width, height] = props.horizontal ? [length, stroke] : [stroke, length];
  const end = props.horizontal ? { x2: length } : { y2: length };
  return (
    <Svg width={width} height={height} style={[styles.bar, offsets(props)]}>
      <Line
        x1={0}
        y1={0}
        x2={0}
        y2={0}
        {...end}
        stroke={color}
        strokeWidth={stroke}
        strokeDasharray={look.borderDashed?.strokeDasharray ?? "1, 0"}
      />
    </Svg>
  );
}

function useLength({ size, horizontal }: Place) {
  const { widthScreen, heightScreen } = useDimensions();
  if (size === "screen") return horizontal ? widthScreen : heightScreen;
  return size;
}

function useColor({ color, secondary }: Place) {
  const { look, mode } = useSheet();
  if (color) return color;
  return (secondary ? look.borderColorSecondary : look.borderColor) ?? colors[mode].borderScoreSheet;
}

/** A weight that the sheet doesn't know draws nothing. */
function thicknessOf(look: Look, { thin, large }: Weight) {
  if (thin) return look.thicknessThin;
  if (large) return look.thicknessLarge;
  return look.thickness;
}

const offsets = ({ horizontal, vertical, position, top, bottom, left }: Place) => ({
  top: top ?? (horizontal && position === "top" ? 0 : undefined),
  bottom: bottom ?? (horizontal && position === "bottom" ? 0 : undefined),
  left: left ?? (vertical ? 0 : undefined),
});

const styles = StyleSheet.create({
  bar: { position: "absolute", pointerEvents: "none", zIndex: 10 },
});

/** A stretch of a column's line: from `top`, or from where the parent puts it. */
export type Stretch = { top?: number; size: number | "screen" };

/** The lines at the left edge of a player's column, or of the column right of the players, in one zone. */
export function ColumnBars({
  zone,
  column,
  stretches,
}: {
  zone: ColumnZone;
  column: number;
  stretches: readonly Stretch[];
}) {
  const { look } = useSheet();
  const side = column === 0 ? "First" : "Others";
  const has = (lines: SheetLines | undefined, weight: "" | "Thin" | "Large" | "Double" = "") =>
    lines?.[`${zone}${side}${weight}`];
  const { border, borderSecondary, borderDashed } = look;

  return stretches.map(({ top, size }) => (
    <Fragment key={`${top} ${size}`}>
      {has(border) && <BorderView vertical size={size} top={top} />}
      {has(border, "Double") && <BorderView vertical size={size} top={top} />}
      {has(border, "Double") && <BorderView vertical size={size} top={top} left={-doubleLineGap} />}
      {has(border, "Large") && (
        <BorderView
          vertical
          large
          size={size}
          top={top}
          left={column === 0 ? 0 : -0.25 * (look.thicknessLarge ?? 0)}
        />
      )}
      {has(border, "Thin") && <BorderView vertical thin size={size} top={top} />}
      {has(borderDashed) && <BorderDashed vertical size={size} top={top} />}
      {has(borderSecondary) && <BorderView vertical secondary size={size} top={top} />}
    </Fragment>
  ));
}

/** Between the two lines of a double one. */
export const doubleLineGap = 5;
