import { StyleSheet } from "react-native";
import { decimalSign } from "@/core/language";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale } from "@/theme";
import { useCell, useSheet } from "../frame/sheet";
import { type Place, useReadable } from "../frame/useReadable";
import type { CellProps } from "../games/gameSheet";
import { toText } from "./cellText";
import { useCellLabel } from "./useCellLabel";
import { useFontSizePoints } from "./useFontSizePoints";

type SubtotalProps = {
  playerUuid: string;
  /** The cell that it shows. */
  index: number;
  /** The row that it stands in, where that isn't the cell's own. */
  row?: number;
  fontSize?: number;
  color?: string;
  /** Where it stands on the sheet's own grounds: its colour gives way if it can't be read there. */
  place?: Place;
  /** Its box; the whole cell of the row when left out. */
  width?: number;
  height?: number;
};

/** Points that the sheet itself works out. */
export function Subtotal({ playerUuid, index, row = index, color, place, ...props }: SubtotalProps) {
  const { game, look, layout, mode } = useSheet();
  const readable = useReadable();
  const cell = useCell(playerUuid, index);
  const fontSizePoints = useFontSizePoints();
  const label = useCellLabel(row, playerUuid);
  if (cell === "" || (cell === 0 && !game.showsZeros)) return null;

  const ownSize = look.fontSizeSubtotal?.(layout.numberOfPlayers);
  const fontSize = ownSize ? ownSize * layout.heightLineBaseMin : (props.fontSize ?? fontSizePoints);
  const styleOf = (cell: number) => StyleSheet.flatten(look.subtotalTextStyle?.(cell, mode)) ?? {};
  const colorOf = (cell: number) => {
    const { color: own } = styleOf(cell);
    if (typeof own === "string") return own;
    return color ?? look.textSubtotal ?? look.textInputPoints ?? colors[mode].textInputPoints;
  };
  const { color: _, ...ownStyle } = styleOf(index);
  const text = toText(cell, decimalSign());
  return (
    <FittedText
      accessibilityLabel={`${label}: ${text}`}
      width={props.width ?? layout.widthColumn - 2 * scale(2)}
      height={props.height ?? (layout.heightRow(index) || undefined)}
      style={[
        c.textCenter,
        {
          color: place ? readable(colorOf(index), place, fontSize, colorOf) : colorOf(index),
          fontFamily: look.fontSubtotal ?? look.fontInputsPoints ?? look.font,
          fontSize,
        },
        ownStyle,
      ]}
    >
      {text}
    </FittedText>
  );
}

/** A row that shows its own cell, worked out by the sheet. */
export const SubtotalCell = ({ row, column, playerUuid }: CellProps) => (
  <Subtotal playerUuid={playerUuid} index={row} place={{ zone: "points", row, column }} />
);

/** A row without anything to type or to read. */
export const Blank = () => null;
