/*
 * Draws a player's column from the rows that `rowsOf` gives for the sheet. The column's ground and
 * tint lie lowest, the cells follow, and the vertical bars come last so that they aren't covered.
 * Tint and bars both run in stretches that leave out certain rows. Within a cell the order is
 * alike: box, slot, content, then the lines of its upper edge.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { PlayerRecord } from "@/core/records";
import { u } from "@/theme";
import { PointsCell } from "../../cells/PointsCell";
import { groundOf } from "../../style/grounds";
import { BorderDashed, BorderView, ColumnBars } from "../bars";
import { ColumnTint } from "../ColumnTint";
import { useSheet } from "../sheet";
import { type Row, rowsOf, stretchesWithout } from "./rows";

type PlayerColumnProps = {
  player: PlayerRecord;
  /**
   * Counts from 0; column 0 has its own list of rows without vertical lines.
   */
  column: number;
  /** By row, under what the cells show. */
  behind?: ReactNode[];
};

/** One player's cells, from the first row to the last. */
export function PlayerColumn({ player, column, behind = [] }: PlayerColumnProps) {
  const sheet = useSheet();
  const { look, layout, game } = sheet;
  const { border, backgroundColor } = look;
  const rows = rowsOf(sheet);
  // Rows on this list interrupt the bars, which is why `ColumnBars` gets stretches and not one
  // full height. The other columns share the second list.
  const skipped =
    column === 0 ? border?.noScoreLinesVerticalFirstIndexes : border?.noScoreLinesVerticalOthersIndexes;

  return (
    <View
      style={{
        width: layout.widthColumn,
        backgroundColor: groundOf.column(backgroundColor, column),
      }}
    >
      {game.columnTint &&
        stretchesWithout(rows, game.columnTint.withoutRows).map(({ top, size }) => (
          <ColumnTint key={top} player={player} top={top} height={size} />
        ))}
      {rows.map((place) => (
        <PlayerCell
          key={place.row}
          {...place}
          playerUuid={player.uuid}
          column={column}
          behind={behind[place.row]}
        />
      ))}
      <ColumnBars zone="scoreLinesVertical" column={column} stretches={stretchesWithout(rows, skipped)} />
    </View>
  );
}

/**
 * `row` and `height` come from `rowsOf`, so a cell doesn't work out its own place.
 */
type PlayerCellProps = Row & { playerUuid: string; column: number; behind?: ReactNode };

function PlayerCell({ row, height, playerUuid, column, behind }: PlayerCellProps) {
  const { look, mode, game } = useSheet();
  // The most specific content wins: the game's component for this row, then the one it has for all
  // rows, then the ordinary `PointsCell`. The capital letter is needed, or JSX would take the name
  // for a built-in element.
  const Content = game.rows?.[row] ?? game.everyRow ?? PointsCell;
  return (
    <View style={[u.centerContent, { height }, look.inputPointsViewStyle?.(row, column, mode)]}>
      <CellBox row={row} />
      {behind}
      <Content row={row} column={column} playerUuid={playerUuid} />
      <CellLines row={row} />
    </View>
  );
}

/** The cell's coloured block, within the gaps around it. */
function CellBox({ row }: { row: number }) {
  const { look } = useSheet();
  const { gapHorizontal = 0, gapVertical = 0, borderRadius } = look;
  const backgroundColor = groundOf.cell(look.backgroundColor, row);
  // Without a ground for this row there is no box, and the column's own colour shows through.
  if (!backgroundColor) return null;
  return (
    <View
      style={[
        styles.box,
        {
          left: gapHorizontal,
          right: gapHorizontal,
          top: gapVertical,
          bottom: gapVertical,
          borderRadius,
          backgroundColor,
        },
      ]}
    />
  );
}

/** The lines along a cell's upper edge. */
function CellLines({ row }: { row: number }) {
  const { look, layout } = useSheet();
  const { border, borderSecondary, borderDashed, gapHorizontal = 0, thickness = 0 } = look;
  const { widthColumn } = layout;
  // One list frees a row from both normal and secondary lines; without a list no row is free of
  // them. The dashed line has a list of its own, so it may appear where the others are left out.
  const isFree = !border?.noInputsPointsHorizontalIndexes?.includes(row);
  const normal = isFree && border?.inputsPointsHorizontal;
  const secondary = isFree && borderSecondary?.inputsPointsHorizontal;
  const dashed =
    borderDashed?.inputsPointsHorizontal && !borderDashed.noInputsPointsHorizontalIndexes?.includes(row);
  if (!normal && !secondary && !dashed) return null;

  // Odd rows raise their line by its thickness onto the row above, as in the first column. Only
  // the dashed line starts at 0 in all rows.
  const top = row % 2 === 0 ? 0 : -thickness;
  // The normal line is as wide as the cell's box: in a column of 60 with gaps of 4 it starts at 4
  // and is 52 long. The secondary one has the full width of the column.
  const inner = widthColumn - 2 * gapHorizontal;
  // A dashed line may be shorter and is then centred: a share of 0.8 of 60 gives 48, with 6 left
  // on each side before the shift by the thickness.
  const lengthDashed = widthColumn * (borderDashed?.coeffWidthInputsPointsHorizontal ?? 1);
  return (
    <View style={styles.lines}>
      {normal && <BorderView horizontal size={inner} left={gapHorizontal} top={top} />}
      {secondary && <BorderView horizontal secondary size={widthColumn} left={thickness} top={top} />}
      {dashed && (
        <BorderDashed
          horizontal
          size={lengthDashed}
          top={0}
          left={(widthColumn - lengthDashed) / 2 + thickness}
        />
      )}
    </View>
  );
}

/**
 * The lines lie over the content, so they must let touches through to it.
 */
const styles = StyleSheet.create({
  box: { position: "absolute" },
  lines: { position: "absolute", top: 0, left: 0, pointerEvents: "none" },
});
