/*
 * Draws the square in front of a player's name and reports presses on it. Whether the strip is
 * open comes in as `isOpen`, and `onPress` must change it, so the square keeps no open state of
 * its own. The press is passed on through a lock that lasts as long as the strip's movement.
 */
import { Pressable } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { t } from "@/core/language";
import type { PlayerColor } from "@/core/records";
import { useMode } from "@/hooks";
import { ownColors } from "@/platform/ownColors";
import { keepFocus } from "@/platform/press";
import { colors, sc } from "@/theme";
import { fieldStyles } from "../fieldStyles";
import { useBriefLock } from "../useBriefLock";
import { displayColor } from "./displayColor";

type SquareButtonValueProps = {
  index: number;
  color: PlayerColor;
  isOpen: boolean;
  onPress: () => void;
  disabled?: boolean;
};

const { durationOpen, durationClose } = sc.subFieldPlayerContainer;

/** Shows a player's colour, and opens and closes the strip of the others. */
export function SquareButtonValue({ index, color, isOpen, onPress, disabled }: SquareButtonValueProps) {
  const mode = useMode();
  // This lock guards the square alone; the swatches have another one in the parent.
  const lock = useBriefLock();
  const shown = displayColor(mode, color);
  // The colour fades over `durationClose` because choosing a swatch changes the colour and closes
  // the strip in the same step.
  const background = useAnimatedStyle(() => ({
    backgroundColor: withTiming(shown, { duration: durationClose }),
  }));

  return (
    <Pressable
      {...keepFocus}
      onPress={() => lock(isOpen ? durationClose : durationOpen, onPress)}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={`${index + 1}\n${t(`a11y.SquareButtonValue.${isOpen ? "close" : "open"}`)}`}
      style={({ pressed }) => [fieldStyles.square, { opacity: pressed ? 0.8 : 1 }]}
    >
      <Animated.View
        style={[fieldStyles.face, ownColors, { borderColor: colors[mode].borderBlack }, background]}
      />
    </Pressable>
  );
}
