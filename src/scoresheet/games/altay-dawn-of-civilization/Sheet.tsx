/*
 * Draws the boxes and heavy lines behind the names, the rows and the totals, each as a layer
 * handed to Template. Boxes gives all three layers the same columns, so their edges line up down
 * the sheet. The gaps and thicknesses come from the look, and the offsets here are built from
 * them, so a change in the style moves boxes and lines together.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { colors, u } from "@/theme";
import { BorderView } from "../../frame/bars";
import { ImageCustom } from "../../frame/ImageCustom";
import { rowsOf } from "../../frame/rows/rows";
import { useSheet } from "../../frame/sheet";
import { Template } from "../../frame/Template";
import { useReadable } from "../../frame/useReadable";
import { OutlineBox } from "../../pieces/OutlineBox";
import { PlayerColumns } from "../../pieces/PlayerColumns";
import { animals } from "./animals";

/**
 * All three layers lie behind the sheet's own content, so names and points stay readable on top of
 * the boxes.
 */
export const AltaySheet = () => (
  <Template
    childrenPlayersLineBehind={<Peoples />}
    childrenScoresLinesBehind={<Rows />}
    childrenLastLineBehind={<Totals />}
  />
);

/**
 * The children are called with the column's index, and without them the boxes stay empty, as in
 * the totals.
 */
type BoxesProps = { style: StyleProp<ViewStyle>; children?: (column: number) => ReactNode };

/** A box a player, side by side; every second one is darker. */
function Boxes({ style, children }: BoxesProps) {
  // Every box but the last is open on the right, so neighbours share one line instead of drawing
  // two. The first box starts half a line's thickness past the gap, which puts its edge under the
  // middle of the heavy line.
  const { look, players } = useSheet();
  const { gapHorizontal = 0, thickness = 0, thicknessThin } = look;
  return (
    <PlayerColumns style={style}>
      {(_, column) => (
        <OutlineBox
          color={look.color4}
          thickness={thicknessThin}
          open={column < players.length - 1 ? "Right" : undefined}
          style={[
            styles.box,
            {
              marginLeft: column === 0 ? gapHorizontal + thickness / 2 : 0,
              backgroundColor: column % 2 === 0 ? look.color3 : look.color1,
            },
          ]}
        >
          {children?.(column)}
        </OutlineBox>
      )}
    </PlayerColumns>
  );
}

/** The heavy line that frames the players' boxes starts here. */
const useFrameLeft = () => {
  // Peoples and Totals both take their left edge from here, so the upright line does not jump
  // between them.
  const { look, layout } = useSheet();
  return layout.widthFirstColumn + (look.gapHorizontal ?? 0);
};

/** An animal stands above every name. */
function Peoples() {
  // The negative top lifts the boxes into the extra band above the names. The heavy lines come
  // after the boxes and so are painted over their edges.
  const { look, layout } = useSheet();
  const left = useFrameLeft();
  const { heightExtraTop, heightPlayerLine } = layout;
  const { gapVertical = 0, thickness = 0 } = look;
  return (
    <View style={styles.layer}>
      <Boxes style={{ top: gapVertical - heightExtraTop, bottom: 2 * gapVertical - thickness / 2 }}>
        {(column) => <Animal column={column} />}
      </Boxes>
      <BorderView vertical size={heightExtraTop + heightPlayerLine} top={-heightExtraTop} left={left} />
      <BorderView horizontal size="screen" top={-heightExtraTop} left={left} />
    </View>
  );
}

function Animal({ column }: { column: number }) {
  const { look, layout, mode } = useSheet();
  const readable = useReadable();
  // The boxes start one gap below the top of the band, so a band of 72 with a gap of 5 leaves 67
  // for the animal.
  const height = layout.heightExtraTop - (look.gapVertical ?? 0);
  // The style counts players from one and the columns count from zero: column 0 takes
  // textPlayerName1. A player without a colour there gets the plain text colour.
  const color = look[`textPlayerName${column + 1}`] ?? colors[mode].text;
  return (
    <View style={[u.centerContent, { height }]}>
      <ImageCustom
        data={animals[column]}
        widthContainer={layout.widthColumn}
        heightContainer={height}
        colorSvg={readable(color, { zone: "name", column }, height)}
      />
    </View>
  );
}

/**
 * The pictures' box and the players' boxes share the same top and bottom, which keeps their row
 * lines level. The pictures' box is open on the left, where it meets the edge of the sheet.
 */
function Rows() {
  const { look, layout } = useSheet();
  const { gapVertical = 0, thickness = 0, thicknessThin } = look;
  const place = { top: 0.8 * gapVertical, bottom: gapVertical + thickness / 2 };
  return (
    <View style={styles.layer}>
      <OutlineBox
        color={look.color4}
        thickness={thicknessThin}
        open="Left"
        style={[
          styles.pictures,
          place,
          { width: layout.widthFirstColumn + thickness / 2, backgroundColor: look.color2 },
        ]}
      >
        <RowLines />
      </OutlineBox>
      <Boxes style={place}>{() => <RowLines />}</Boxes>
    </View>
  );
}

/**
 * Each row takes an equal share of its box. Row 0 has no line because the box's own border is
 * already there, so five rows get four lines.
 */
function RowLines() {
  const sheet = useSheet();
  const { look } = sheet;
  const line = { borderColor: look.color4, borderTopWidth: look.thicknessThin };
  return rowsOf(sheet).map(({ row }) => <View key={row} style={[styles.row, row > 0 && line]} />);
}

/**
 * The upright line runs the full height of the last line, while the boxes keep a gap above and
 * below.
 */
function Totals() {
  const { look, layout } = useSheet();
  const left = useFrameLeft();
  const { gapVertical = 0 } = look;
  return (
    <View style={styles.layer}>
      <Boxes style={{ top: 0.75 * gapVertical, bottom: 1.3 * gapVertical }} />
      <BorderView vertical size={layout.heightLastLine} top={0} left={left} />
      <BorderView horizontal size="screen" position="bottom" left={left} />
    </View>
  );
}

/**
 * The layers only decorate, so they let touches through.
 */
const styles = StyleSheet.create({
  layer: { ...u.absoluteFill, pointerEvents: "none" },
  box: { flex: 1 },
  pictures: { position: "absolute", left: 0 },
  row: { flex: 1 },
});
