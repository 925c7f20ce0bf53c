/*
 * Draws the sheet's lines as brush strokes and waves in SVG, where plain borders would otherwise
 * do. One group scrolls with the rows, the other stays put over the header and the player columns.
 * Both take their positions from the shared sheet layout and their colour from its look. The
 * strokes stretch one and the same path to fit what holds them, while the waves are computed from
 * the screen width.
 */
import { StyleSheet, View, type ViewStyle } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useDimensions } from "@/hooks";
import { scale, u } from "@/theme";
import { rowsOf } from "../../frame/rows/rows";
import { useSheet } from "../../frame/sheet";
import { PlayerColumns } from "../../pieces/PlayerColumns";
import { useHeaderEdges } from "../../pieces/useHeaderEdges";
import { strokePath } from "./paths";

const thin = scale(4);
const heavy = scale(8);

/** Between the rows, and heavier above the totals. They are scrolled with them. */
export function RowStrokes() {
  const sheet = useSheet();
  return rowsOf(sheet).map(({ row, top, height }) => {
    // The stroke under the last input line is the heavy one. Half the thickness is taken off so
    // that it straddles the row's bottom edge: for a row that ends at 140, a stroke 8 thick starts
    // at 136.
    const isLast = row === sheet.layout.numberOfInputLines - 1;
    return (
      <Stroke
        key={row}
        thickness={isLast ? heavy : thin}
        isTurned={row % 2 === 0}
        style={{ top: top + height - (isLast ? heavy : thin) / 2 }}
      />
    );
  });
}

/** Around the names and the columns: they stay in place, over the header too. */
export function SheetStrokes() {
  const { layout } = useSheet();
  const { heightStatusBar } = useDimensions();
  const { names } = useHeaderEdges();
  return (
    <View style={styles.layer}>
      <Waves style={{ top: 0.8 * heightStatusBar }} />
      <View style={[styles.grid, { top: names, bottom: layout.heightExtraBottom }]}>
        <Waves style={{ top: -heightWaves / 2 }} />
        <Stroke thickness={heavy} style={{ top: layout.heightPlayerLine - heavy / 2 }} />
        <PlayerColumns>
          {(_, column) => <Stroke isUpright thickness={column === 0 ? heavy : thin} />}
        </PlayerColumns>
        <Waves style={{ bottom: -heightWaves / 2 }} />
      </View>
    </View>
  );
}

type StrokeProps = {
  thickness: number;
  /** Down the left edge of what holds it. */
  isUpright?: boolean;
  /**
   * Rotated by half a turn, so that neighbouring rows don't show the same outline.
   */
  isTurned?: boolean;
  style?: ViewStyle;
};

/** A line drawn with a brush, as long as what holds it. */
function Stroke({ thickness, isUpright, isTurned, style }: StrokeProps) {
  const { look } = useSheet();
  // The path fills a box of 920 by 13. An upright stroke swaps the box and, through the matrix,
  // turns each (x, y) into (y, x). The two must change together, or the path falls outside its
  // view box.
  const size = isUpright
    ? { width: thickness, height: "100%", viewBox: "0 0 13 920" }
    : { width: "100%", height: thickness, viewBox: "0 0 920 13" };
  return (
    <Svg
      aria-hidden
      {...size}
      preserveAspectRatio="none"
      style={[
        styles.stroke,
        isUpright && { left: -thickness / 2 },
        isTurned && { transform: [{ rotate: "180deg" }] },
        style,
      ]}
    >
      <Path
        d={strokePath}
        fill={look.borderColor}
        transform={isUpright ? "matrix(0 1 1 0 0 0)" : undefined}
      />
    </Svg>
  );
}

const heightWaves = scale(7);

/** Two wavy lines that wind around each other. */
function Waves({ style }: { style: ViewStyle }) {
  const { look } = useSheet();
  const { widthScreen } = useDimensions();
  const length = scale(15);
  // Rounded up to reach the far edge: a width of 400 with waves 30 long takes 14 of them.
  const count = Math.ceil(widthScreen / length);
  // A quadratic curve gets half as far as its control point. With a height of 14, a swing of 12
  // peaks 6 away from the middle at 7, which leaves room for the line's own width.
  const [middle, swing] = [heightWaves / 2, heightWaves - 2];
  const wave = (first: number) =>
    `M0 ${middle}${`q${length / 4} ${first} ${length / 2} 0t${length / 2} 0`.repeat(count)}`;
  return (
    <Svg aria-hidden width={widthScreen} height={heightWaves} style={[styles.stroke, style]}>
      <Path d={wave(swing) + wave(-swing)} fill="none" stroke={look.borderColor} strokeWidth={1.5} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  layer: { ...u.absoluteFill, ...u.zHeader, pointerEvents: "none" },
  grid: { position: "absolute", left: 0, right: 0 },
  stroke: { position: "absolute", pointerEvents: "none" },
});
