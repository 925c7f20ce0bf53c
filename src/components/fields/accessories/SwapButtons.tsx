/*
 * Draws an up and a down arrow for one row and asks the owner of the list to swap it with another.
 * The targets are worked out while rendering from the row's index and the last index, so both must
 * be up to date for a press to hit the right row.
 */
import { Pressable, StyleSheet } from "react-native";
import { Icon } from "@/components/text";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useMode } from "@/hooks";
import { dismissKeyboard } from "@/platform/keyboard";
import { keepFocus } from "@/platform/press";
import { colors, scale } from "@/theme";
import { rowAbove, rowBelow } from "./swapTargets";

type SwapButtonsProps = {
  swap: (index: number, otherIndex: number) => void;
  index: number;
  lastIndex: number;
};

/** Arrows that move a player's row. */
export function SwapButtons({ swap, index, lastIndex }: SwapButtonsProps) {
  const { inputButtonActive, inputButtonInactive } = colors[useMode()];

  // At the ends the target wraps around: with lastIndex 3, row 0 goes up to 3 and row 3 goes down
  // to 0. A single row gets itself as target. The label counts from 1.
  const arrow = (direction: "up" | "down", target: number) => (
    <Pressable
      {...keepFocus}
      onPress={() => {
        // A text that is being typed is finished in its old place, and moves with its row.
        dismissKeyboard();
        swap(index, target);
        handleHaptics();
      }}
      accessibilityRole="button"
      accessibilityLabel={`${index + 1}\n${t(`a11y.SwapButtons.${direction}`)}`}
      style={styles.button}
    >
      {({ pressed }) => (
        <Icon
          name={`chevron-${direction}`}
          size={scale(24)}
          color={pressed ? inputButtonActive : inputButtonInactive}
        />
      )}
    </Pressable>
  );

  return (
    <>
      {arrow("up", rowAbove(index, lastIndex))}
      {arrow("down", rowBelow(index, lastIndex))}
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: scale(32), height: "100%", alignItems: "center", justifyContent: "center" },
});
