import type { ViewStyle } from "react-native";
import type { CardStyles } from "@/hooks";

export const rows = 2;
export const columns = 4;

/**
 * The eight cells read as one block: round where they meet its rim, square where four of them meet, and
 * with a single border between them.
 */
export function cellShape(
  row: number,
  column: number,
  { borderRadiusButton, borderWidthButton }: CardStyles,
): ViewStyle {
  const radius = (line: number, side: number) =>
    line > 0 && line < rows && side > 0 && side < columns ? 0 : borderRadiusButton;
  const border = (isRim: boolean) => (isRim ? borderWidthButton : borderWidthButton / 2);
  return {
    borderTopLeftRadius: radius(row, column),
    borderTopRightRadius: radius(row, column + 1),
    borderBottomLeftRadius: radius(row + 1, column),
    borderBottomRightRadius: radius(row + 1, column + 1),
    borderTopWidth: border(row === 0),
    borderBottomWidth: border(row === rows - 1),
    borderLeftWidth: border(column === 0),
    borderRightWidth: border(column === columns - 1),
  };
}
