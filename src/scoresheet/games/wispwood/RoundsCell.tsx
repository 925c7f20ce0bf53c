/*
 * Draws one row of one player's column as three boxes side by side, one for each round. The row
 * number decides what a box holds: an input for rows 0 to 5, a computed sum for row 6, and a faint
 * grid behind the inputs of row 5. Each box finds its field from row and round, in the same
 * numbering that rule.ts adds up.
 */
import { StyleSheet, View } from "react-native";
import { scale, u } from "@/theme";
import { InputPoints } from "../../cells/InputPoints";
import { Subtotal } from "../../cells/Subtotal";
import { useFontSizePoints } from "../../cells/useFontSizePoints";
import { useSheet } from "../../frame/sheet";
import type { CellProps } from "../gameSheet";
import { SquareGrid } from "./SquareGrid";

/**
 * Counted from 0 because the number goes into the field index; the label adds 1. Sheet.tsx loops
 * over the same list, so its forests and pointers stay in line with the boxes.
 */
export const rounds = [0, 1, 2];

const gap = scale(2);
/**
 * Row numbers, counted from 0 in the order of the items in index.ts. Row 6 gives fields 18 to 20
 * through 3 * row + round, the ones that rule.ts derives.
 */
const filledGrid = 5;
const sums = 6;

/** A row's points in each of the three rounds, or the sum of a round. */
export function RoundsCell({ row, playerUuid }: CellProps) {
  const { look, layout, mode } = useSheet();
  const fontSize = useFontSizePoints();
  const { thickness = 0 } = look;
  // Four gaps: two between the three boxes and one at either side, as in the boxes style.
  const width = (layout.widthColumn - 4 * gap) / rounds.length;

  return (
    <View style={[styles.boxes, { paddingVertical: thickness, transform: [{ translateX: thickness / 2 }] }]}>
      {rounds.map((round) => (
        <View key={round} style={[styles.box, { backgroundColor: look[`color${row + 1}`] }]}>
          {row === filledGrid && (
            <View style={styles.grid}>
              <SquareGrid isCropped side={4} color={mode === "light" ? "#0a0a0a" : "#fafafa"} />
            </View>
          )}
          {row === sums ? (
            <Subtotal
              playerUuid={playerUuid}
              index={3 * row + round}
              row={row}
              width={width}
              height={layout.heightRow(row)}
            />
          ) : (
            <InputPoints
              playerUuid={playerUuid}
              indexLine={3 * row + round}
              row={row}
              label={`${round + 1}`}
              width={width}
              fontSizeScoreLineMin={fontSize}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { ...u.absoluteFill, flexDirection: "row", columnGap: gap, paddingHorizontal: gap },
  box: { flex: 1, ...u.centerContent, borderRadius: scale(1), overflow: "hidden" },
  grid: { ...u.absoluteFill, opacity: 0.12, pointerEvents: "none" },
});
