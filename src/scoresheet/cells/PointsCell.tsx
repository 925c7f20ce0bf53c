/*
 * Draws a player's field for one row, and wraps it only where the sheet's look moves, styles or
 * colours that cell.
 */
import { View } from "react-native";
import { u } from "@/theme";
import { useSheet } from "../frame/sheet";
import type { CellProps } from "../games/gameSheet";
import { InputPoints } from "./InputPoints";
import { useFontSizePoints } from "./useFontSizePoints";

/** What most rows show: a field for the cell of the same number. */
export function PointsCell({ row, column, playerUuid }: CellProps) {
  const { look, layout } = useSheet();
  const fontSize = useFontSizePoints();
  const height = layout.heightRow(row);
  const ownStyle = look.inputPointsOtherStyles?.(
    row,
    column,
    height,
    layout.widthColumn,
    layout.numberOfPlayers,
  );
  const { translateYInputsPoints = 0 } = look;
  // A share of the row's height: 0.1 moves the field of a row 50 high down by 5.
  const shift = translateYInputsPoints
    ? { transform: [{ translateY: height * translateYInputsPoints }] }
    : undefined;
  // The look counts rows from 1, so row 0 reads "inputsPoints1".
  const backgroundColor = look.backgroundColor?.[`inputsPoints${row + 1}`];
  const field = (
    <InputPoints
      playerUuid={playerUuid}
      indexLine={row}
      place={{ zone: "points", row, column }}
      fontSizeScoreLineMin={fontSize}
    />
  );

  if (!ownStyle && !shift && !backgroundColor) return field;
  // Two views, because a transform in the look's own style would be replaced by the shift if both
  // were on one.
  return (
    <View style={[u.absoluteFill, ownStyle]}>
      <View style={[u.absoluteFill, shift, { backgroundColor }]}>{field}</View>
    </View>
  );
}
