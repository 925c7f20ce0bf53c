/*
 * Draws the lines of the sheet as SVG shapes laid over the parts of the template. One component
 * turns a single path into a line across or an upright one; the others place it around names, rows
 * and totals and at the lower end, at distances read from the layout. Upright lines are children
 * of PlayerColumns and so repeat with the columns. The layers take no touches, so the fields
 * beneath stay within reach.
 */
import { StyleSheet, View } from "react-native";
import Svg, { G, Path } from "react-native-svg";
import { useDimensions } from "@/hooks";
import { u } from "@/theme";
import { rowsOf } from "../../frame/rows/rows";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { PlayerColumns } from "../../pieces/PlayerColumns";
import { linePath } from "./paths";

export const FertilitySheet = () => (
  <Template
    childrenPlayersLineAhead={<LinesOfNames />}
    childrenHeaderShadow={null}
    childrenScoresLinesAhead={<LinesOfRows />}
    childrenLastLineAhead={<LinesOfTotals />}
    childrenTemplateAhead={<Bottom />}
  />
);

/**
 * Size of the drawing in the units of its path. Thickness and view boxes are worked out from it,
 * so it has to change together with the path.
 */
const box = { length: 630, thickness: 13 };

type CarvedLineProps = {
  /** Where its middle lies in what holds it. */
  x?: number;
  y?: number;
  /** Upright ones have a length, the others run across the screen. */
  length?: number;
};

/** All lines of this sheet look as if carved by hand. */
function CarvedLine({ x = 0, y = 0, length }: CarvedLineProps) {
  const { look } = useSheet();
  const { widthScreen } = useDimensions();
  // Keeps the proportions of the drawing up to a thickness of 12: a screen 420 wide gives 420 × 13
  // / 630, about 8.7, and from a width of about 582 the cap holds.
  const thickness = Math.min(12, (widthScreen * box.thickness) / box.length);
  const drawing = <Path d={linePath} fill={look.borderColor} />;
  const common = { "aria-hidden": true, preserveAspectRatio: "none" } as const;
  // As much of the drawing as makes the edges equally rough in all directions.
  const shown = Math.min(1, (length ?? widthScreen) / widthScreen) * box.length;

  // Without a length the line runs across. An upright one of 105 on a screen 420 wide shows a
  // quarter of the drawing, 157.5 of 630; one longer than the screen is wide shows all of it,
  // stretched. Turning the path by 90 degrees moves it to the left of the origin, and the shift by
  // 13 brings it back into the view box.
  return length === undefined ? (
    <Svg
      {...common}
      width={widthScreen}
      height={thickness}
      viewBox={`0 0 ${shown} ${box.thickness}`}
      style={[styles.line, { left: x, top: y - thickness / 2 }]}
    >
      {drawing}
    </Svg>
  ) : (
    <Svg
      {...common}
      width={thickness}
      height={length}
      viewBox={`0 0 ${box.thickness} ${shown}`}
      style={[styles.line, { left: x - thickness / 2, top: y }]}
    >
      <G transform={`translate(${box.thickness} 0) rotate(90)`}>{drawing}</G>
    </Svg>
  );
}

/**
 * The upper line starts where the first column ends, which leaves the corner above the items open;
 * the lower one runs across the full width.
 */
function LinesOfNames() {
  const { widthFirstColumn, heightPlayerLine } = useSheet().layout;
  return (
    <View style={styles.layer}>
      <CarvedLine x={widthFirstColumn} />
      <PlayerColumns>{() => <CarvedLine length={heightPlayerLine} />}</PlayerColumns>
      <CarvedLine y={heightPlayerLine} />
    </View>
  );
}

function LinesOfRows() {
  const sheet = useSheet();
  const { heightScoresArray } = sheet.layout;
  // The first row is left out because its upper edge has a line already, the one below the names:
  // the style sets no gap between the two.
  return (
    <View style={styles.layer}>
      {rowsOf(sheet)
        .slice(1)
        .map(({ row, top }) => (
          <CarvedLine key={row} y={top} />
        ))}
      <PlayerColumns>
        {() => (
          <>
            {/* Goes on where the sheet is pulled down, as it does below the totals. */}
            <CarvedLine y={-heightScoresArray} length={heightScoresArray} />
            <CarvedLine length={heightScoresArray} />
          </>
        )}
      </PlayerColumns>
    </View>
  );
}

/**
 * The uprights are in two pieces: one as high as the totals, and one that starts at their lower
 * edge and is as long as all rows together.
 */
function LinesOfTotals() {
  const { heightLastLine, heightScoresArray } = useSheet().layout;
  return (
    <View style={styles.layer}>
      <CarvedLine />
      <PlayerColumns>
        {() => (
          <>
            <CarvedLine length={heightLastLine} />
            <CarvedLine y={heightLastLine} length={heightScoresArray} />
          </>
        )}
      </PlayerColumns>
    </View>
  );
}

/** Where the sheet ends above the band below it. */
function Bottom() {
  // The box that holds the line has no height, so the line lies half above and half below the
  // edge.
  const { heightExtraBottom } = useSheet().layout;
  return (
    <View style={[styles.bottom, { bottom: heightExtraBottom }]}>
      <CarvedLine />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...u.absoluteFill, pointerEvents: "none", zIndex: 10 },
  line: { position: "absolute", pointerEvents: "none" },
  bottom: { position: "absolute", left: 0, right: 0, height: 0, pointerEvents: "none" },
});
