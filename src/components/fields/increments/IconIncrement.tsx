/*
 * Draws two rows of four cells and fills three of them, to show which counting buttons a row of
 * inputs sets. The direction picks the row and the background, the user's hand the column that
 * stays an outline. The picture is a target for touch alone, left out of the tab order and of
 * accessibility.
 */
import { Pressable, View } from "react-native";
import Svg, { Rect } from "react-native-svg";
import { useHandedness, useMode } from "@/hooks";
import { keepFocus } from "@/platform/press";
import { colors } from "@/theme";
import { fieldStyles } from "../fieldStyles";

export type Direction = "up" | "down";

type IconIncrementProps = { direction: Direction; disabled?: boolean; onPress: () => void };

/** A player's card in small, with the buttons that the row sets filled. */
export function IconIncrement({ direction, disabled, onPress }: IconIncrementProps) {
  const theme = colors[useMode()];
  const isRightHanded = useHandedness() === "rightHanded";
  const backgroundColor = direction === "up" ? theme.iconButtonsUp : theme.iconButtonsDown;

  return (
    <Pressable
      {...keepFocus}
      onPress={onPress}
      disabled={disabled}
      accessible={false}
      tabIndex={-1}
      style={fieldStyles.square}
    >
      <View style={[fieldStyles.face, { borderColor: theme.borderBlack, backgroundColor }]}>
        <Svg width="100%" height="100%" viewBox="0 0 105 100">
          {cells.map(({ row, column, x, y }) => {
            // For "up" and the right hand, columns 1 to 3 of row 0 are filled; for the left hand,
            // columns 0 to 2.
            const isButton = row === (direction === "up" ? 0 : 1) && column !== (isRightHanded ? 0 : 3);
            return (
              <Rect
                key={`${row}${column}`}
                x={x}
                y={y}
                width={12}
                height={16}
                rx={3}
                stroke={theme.white}
                strokeWidth={4}
                fill={isButton ? theme.white : "none"}
              />
            );
          })}
        </Svg>
      </View>
    </Pressable>
  );
}

/**
 * The columns start at 15, 36, 57 and 78, and the last ends at 90, which leaves 15 of the 105 on
 * either side. The rows run from 29.5 to 70.5, centred in the 100.
 */
const cells = [0, 1].flatMap((row) =>
  [0, 1, 2, 3].map((column) => ({ row, column, x: 15 + 21 * column, y: 29.5 + 25 * row })),
);
