/*
 * Paints what runs across whole rows: colours in one layer, lines in another, so that a caller can
 * put the cells between them. Both take each row's top and height from rowsOf, which adds up the
 * layout's row heights, and place everything absolutely from those numbers.
 */
import { Fragment } from "react";
import { StyleSheet, View } from "react-native";
import { u } from "@/theme";
import { groundOf } from "../../style/grounds";
import { BorderDashed, BorderView } from "../bars";
import { useSheet } from "../sheet";
import { type Row, rowsOf } from "./rows";

/** The colours that run through whole rows. */
export function RowGrounds() {
  const sheet = useSheet();
  return rowsOf(sheet).map((place) => <RowGround key={place.row} {...place} />);
}

function RowGround({ row, top, height }: Row) {
  const { look, layout } = useSheet();
  const { backgroundColor, coeffRowGap = 1 } = look;
  const color = groundOf.row(backgroundColor, row);
  const bandColor = groundOf.rowBand(backgroundColor, row);
  // Rows count from 0 but zone names from 1, so row 0 reads inputsPointsLine1.
  const pointsColor = backgroundColor?.[`inputsPointsLine${row + 1}`];
  // A row without any colour of its own adds no view.
  if (!color && !bandColor && !pointsColor) return null;

  // The gap is split evenly above and below the band: with coeffRowGap 0.8 and a height of 50, the
  // band is 40 high and starts at 5. The default of 1 fills the row.
  const band = { top: ((1 - coeffRowGap) / 2) * height, height: coeffRowGap * height };
  return (
    <View style={[styles.row, { top, height, backgroundColor: color }]}>
      {bandColor && <View style={[styles.row, band, { backgroundColor: bandColor }]} />}
      {pointsColor && (
        <View style={[styles.row, band, { left: layout.widthFirstColumn, backgroundColor: pointsColor }]} />
      )}
    </View>
  );
}

/** The lines under whole rows. */
export function RowLines() {
  const sheet = useSheet();
  const { border, borderDashed } = sheet.look;
  const isSkipped = (row: number) => border?.noScoreLinesHorizontalIndexes?.includes(row);

  // This layer covers the cells, so it lets touches through to them.
  return (
    <View style={[u.absoluteFill, styles.lines]}>
      {rowsOf(sheet).map(({ row, top, height }) => {
        const line = { horizontal: true, size: "screen", left: 0 } as const;
        // Lines end at the row's lower edge and lie inside it: a row from 40 to 80 with a
        // thickness of 2 has its normal line at 78.
        const edge = top + height;
        const normal = border?.scoreLinesHorizontal && !isSkipped(row);
        // A row listed for a large line gets it even if it is also among the skipped ones.
        const large =
          (border?.scoreLinesHorizontalLarge && !isSkipped(row)) ||
          border?.scoreLinesHorizontalLargeIndexes?.includes(row);
        const dashed =
          borderDashed?.scoreLinesHorizontal && !borderDashed.noScoreLinesHorizontalIndexes?.includes(row);
        const { thickness = 0, thicknessThin = 0, thicknessLarge = 0 } = sheet.look;
        return (
          <Fragment key={row}>
            {normal && <BorderView {...line} top={edge - thickness} />}
            {border?.scoreLinesHorizontalThin && !isSkipped(row) && (
              <BorderView {...line} thin top={edge - thicknessThin} />
            )}
            {large && <BorderView {...line} large top={edge - thicknessLarge} />}
            {dashed && <BorderDashed {...line} top={edge - 2 * thickness} />}
          </Fragment>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { position: "absolute", left: 0, right: 0 },
  lines: { pointerEvents: "none" },
});
