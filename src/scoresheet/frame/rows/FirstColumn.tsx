/*
 * Draws the column at the left of the sheet, one cell for each row that `rowsOf` gives. The rows'
 * heights come from there, too, and are passed on to the cells, which keeps them level with the
 * players' columns. A cell paints its grounds first, then its content, and the lines of its upper
 * edge last.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { u } from "@/theme";
import { groundOf } from "../../style/grounds";
import { BorderView } from "../bars";
import { useSheet } from "../sheet";
import { Item } from "./Item";
import { type Row, rowsOf } from "./rows";

type FirstColumnProps = {
  /** By row, in place of the sheet's own item. */
  items?: ReactNode[];
  /** Under the item, in every row. */
  behind?: ReactNode;
};

/** What each row counts, in words or pictures. */
export function FirstColumn({ items = [], behind }: FirstColumnProps) {
  // An entry in `items` replaces the label of its row only; null or undefined there falls back to
  // `Item`. `behind` is drawn in both cases.
  const sheet = useSheet();
  return (
    <View style={{ width: sheet.layout.widthFirstColumn }}>
      {rowsOf(sheet).map((place) => (
        <FirstCellOfRow key={place.row} {...place}>
          {behind}
          {items[place.row] ?? <Item row={place.row} height={place.height} />}
        </FirstCellOfRow>
      ))}
    </View>
  );
}

/**
 * Three grounds may lie on each other: the gap colour over the full height, the cell's own ground,
 * and the item's box, which stays `gapVertical` away from top and bottom. With a gap of 3, a row
 * of 40 has a box of 34.
 */
function FirstCellOfRow({ row, height, children }: Row & { children: ReactNode }) {
  const { look, layout } = useSheet();
  const { backgroundColor, borderRadius, gapVertical = 0 } = look;
  const gapColor = backgroundColor?.firstScoreColumnGap;
  const itemColor = groundOf.item(backgroundColor, row);

  return (
    <View style={{ height }}>
      {gapColor && (
        <View style={[u.absoluteFill, rightCorners(borderRadius), { backgroundColor: gapColor }]} />
      )}
      <View
        style={[
          styles.cell,
          { backgroundColor: groundOf.firstCell(backgroundColor, row) },
          look.itemsContainerStyles?.(height),
        ]}
      >
        {itemColor && (
          <View
            style={[
              styles.box,
              { top: gapVertical, bottom: gapVertical, backgroundColor: itemColor },
              rightCorners(borderRadius),
            ]}
          />
        )}
        {children}
      </View>
      <TopLines row={row} width={layout.widthFirstColumn} />
    </View>
  );
}

/**
 * Only the right side is rounded, as the column starts at the left edge; without a radius the
 * corners stay square.
 */
const rightCorners = (radius?: number) => ({ borderTopRightRadius: radius, borderBottomRightRadius: radius });

/** Every second line lies on the row above, so that two rows never draw theirs side by side. */
function TopLines({ row, width }: { row: number; width: number }) {
  const { look } = useSheet();
  const { border, borderSecondary, thickness = 0 } = look;
  // With a thickness of 2, rows 0, 2 and 4 draw their line at 0, inside themselves, and rows 1 and
  // 3 at -2, on the row before.
  const line = { horizontal: true, size: width, top: row % 2 === 0 ? 0 : -thickness } as const;
  // Each kind of line has its own switch and its own list of rows to leave out, so a row may have
  // both, one or neither.
  const normal = border?.firstColumnHorizontal && !border.noFirstColumnHorizontalIndexes?.includes(row);
  const secondary =
    borderSecondary?.firstColumnHorizontal && !borderSecondary.noFirstColumnHorizontalIndexes?.includes(row);
  if (!normal && !secondary) return null;

  return (
    <View style={[styles.lines, look.borderFirstColumnHorizontal]}>
      {normal && <BorderView {...line} />}
      {secondary && <BorderView {...line} secondary />}
    </View>
  );
}

/**
 * The lines take no touches, so that the row under them still gets its own.
 */
const styles = StyleSheet.create({
  cell: { width: "100%", height: "100%", ...u.centerContent },
  box: { position: "absolute", left: 0, width: "100%" },
  lines: { position: "absolute", top: 0, left: 0, pointerEvents: "none" },
});
