/*
 * Draws a sheet whose lines are double, by filling five slots of the shared template. Rounded
 * outlines close each player's column at the names and at the totals, and vertical and horizontal
 * pairs of lines run between them around the cells. These pieces meet only because they take the
 * same `lineGap`, horizontal gap and thickness. The plates behind the row pictures are drawn apart
 * from this, from the same list of rows.
 */
import { StyleSheet, View } from "react-native";
import { useDimensions } from "@/hooks";
import { colors, scale, u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { rowsOf } from "../../frame/rows/rows";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { OutlineBox } from "../../pieces/OutlineBox";
import { PlayerColumns } from "../../pieces/PlayerColumns";

/** All its lines are double ones. */
export const AlubariSheet = () => (
  <Template
    childrenPlayersLineBehind={<ColumnEnds side="top" />}
    childrenHeaderShadow={<HeaderLine />}
    childrenScoresLinesBehind={<Labels />}
    childrenScoresLinesAhead={<CellLines />}
    childrenLastLineBehind={<ColumnEnds side="bottom" />}
  />
);

/** Between the two lines beside the cells. */
const lineGap = 4;
/**
 * Radius of the inner outlines; the outer ones multiply it, so that the two curves stay apart at
 * the corners.
 */
const radius = scale(8);

/** The grounds of a name and a total, where the lines beside each player's cells meet. */
function ColumnEnds({ side }: { side: "top" | "bottom" }) {
  // Two nested outlines make the double line. The outer one reaches `lineGap` beyond the inner one
  // at the sides, and the whole piece reaches `lineGap` past its line at the closed end.
  const { look } = useSheet();
  const { gapHorizontal: gap = 0, thickness = 0, borderColor } = look;
  const isTop = side === "top";
  // The open side faces the cells, where the vertical lines of `CellLines` carry on: the bottom
  // for the names, the top for the totals.
  const line = { color: borderColor, thickness, open: isTop ? "Bottom" : "Top" } as const;
  // Rounds just the two corners at the closed end, since the open end has to run straight into the
  // vertical lines.
  const corners = (radius: number) =>
    isTop
      ? { borderTopLeftRadius: radius, borderTopRightRadius: radius }
      : { borderBottomLeftRadius: radius, borderBottomRightRadius: radius };
  // The outer line takes up its own thickness first, so the padding is only the remainder:
  // thickness plus padding gives `lineGap`, which puts the inner outline at `gap`, in line with
  // the second vertical bar.
  const inner = lineGap - thickness;

  return (
    <PlayerColumns style={{ [side]: -lineGap }}>
      {() => (
        <>
          <OutlineBox
            {...line}
            style={[
              styles.end,
              corners(1.4 * radius),
              { marginHorizontal: gap - lineGap, paddingHorizontal: inner },
              isTop ? { paddingTop: inner } : { paddingBottom: inner },
            ]}
          >
            <OutlineBox {...line} style={[styles.end, corners(radius), { backgroundColor: look.color1 }]} />
          </OutlineBox>
          {!isTop && <LinesAbove />}
        </>
      )}
    </PlayerColumns>
  );
}

/** Above a cell or a total. */
function LinesAbove({ top = 0 }: { top?: number }) {
  // Spans the column less the gap on both sides, so that the pair ends at the inner vertical
  // lines.
  const { look, layout } = useSheet();
  const { gapHorizontal: gap = 0 } = look;
  // The pair lies evenly around `top`: with a `lineGap` of 4 the shifts are -2 and 2.
  return [-lineGap / 2, lineGap / 2].map((shift) => (
    <BorderView key={shift} horizontal size={layout.widthColumn - 2 * gap} left={gap} top={top + shift} />
  ));
}

/** Around each player's cells; those beside them go on where the sheet is pulled down. */
function CellLines() {
  // The container starts one screen height above the scores, so the vertical bars stay visible
  // during a pull. For that reason `heightScreen` is added again to the top of each row, and to
  // the length of the bars.
  const sheet = useSheet();
  const { heightScreen } = useDimensions();
  const { gapHorizontal: gap = 0, thickness = 0 } = sheet.look;
  const { widthColumn, heightScoresArray } = sheet.layout;
  // Left edge of the inner right-hand bar. Taking off the thickness as well makes its right edge
  // end exactly `gap` before the column does.
  const right = widthColumn - gap - thickness;
  return (
    <PlayerColumns style={{ top: -heightScreen }}>
      {() => (
        <>
          {[gap - lineGap, gap, right, right + lineGap].map((left) => (
            <BorderView key={left} vertical size={heightScreen + heightScoresArray} top={0} left={left} />
          ))}
          {rowsOf(sheet).map(({ row, top }) => (
            <LinesAbove key={row} top={heightScreen + top} />
          ))}
        </>
      )}
    </PlayerColumns>
  );
}

/** Behind the pictures: plates that come out of the screen's edge. */
function Labels() {
  // Each plate is inset by `gap` above and below: a row 60 high with a gap of 7 gives a plate 46
  // high.
  const sheet = useSheet();
  const { look, layout } = sheet;
  const { gapHorizontal: gap = 0, thickness, borderColorSecondary: color } = look;
  // Only the right side is rounded, as the left side lies at the edge of the screen, where the
  // outlines are open too.
  const corners = (radius: number) => ({ borderTopRightRadius: radius, borderBottomRightRadius: radius });
  const line = { color, thickness, open: "Left" } as const;

  // Rows 2 and 3 get the ground that stands out, so the order of the items decides which plates
  // those are. The outlines are sized in percent of the plate and centred on it, the second one
  // larger to give the double line.
  return rowsOf(sheet).map(({ row, top, height }) => (
    <View
      key={row}
      style={[
        styles.label,
        corners(radius),
        { top: top + gap, height: height - 2 * gap, width: layout.widthFirstColumn },
        { backgroundColor: row === 2 || row === 3 ? look.color3 : look.color2 },
      ]}
    >
      <OutlineBox {...line} style={[styles.outline, corners(radius), { width: "101%", height: "101%" }]} />
      <OutlineBox
        {...line}
        style={[styles.outline, corners(1.5 * radius), { width: "118%", height: "115%" }]}
      />
    </View>
  ));
}

/** Stays under the names while rows are scrolled beneath them. */
function HeaderLine() {
  const { mode } = useSheet();
  return <View style={[styles.headerLine, { backgroundColor: colors[mode].text }]} />;
}

/**
 * `headerLine` is moved up by its own height, so it ends where it would otherwise begin.
 */
const styles = StyleSheet.create({
  end: { flex: 1 },
  label: { position: "absolute", left: 0, ...u.centerContent },
  outline: { position: "absolute" },
  headerLine: { height: scale(1.5), transform: [{ translateY: scale(-1.5) }] },
});
