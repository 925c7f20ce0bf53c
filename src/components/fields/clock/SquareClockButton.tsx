/*
 * Draws the square beside the clock's text and passes presses on to its owner, which holds the
 * value. The background fades to the colour of the current clock, while the glyph depends only on
 * whether that clock is a timer. Two timers thus share the hourglass and differ by colour.
 */
import { Pressable } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { Icon } from "@/components/text";
import type { ClockValue } from "@/core/records";
import { useMode } from "@/hooks";
import { keepFocus } from "@/platform/press";
import { clockItems, colors, sc, scale } from "@/theme";
import { GlyphSwap, useProgress } from "../FieldSquare";
import { fieldStyles } from "../fieldStyles";
import { isTimer } from "./clockValues";

const { durationIcon } = sc.controllerBoolean;

type SquareClockButtonProps = {
  clockValue: ClockValue;
  onPress: () => void;
  accessibilityLabel: string;
  disabled?: boolean;
};

/** Steps through the clocks; its colour and glyph tell them apart. */
export function SquareClockButton(props: SquareClockButtonProps) {
  const { clockValue, onPress, accessibilityLabel, disabled } = props;
  const mode = useMode();
  const { borderBlack, textWhite } = colors[mode];
  const color = clockItems.find((item) => item.value === clockValue)?.backgroundColor[mode] ?? "";
  // A new color makes the style run again, and withTiming fades from the colour on screen to the
  // new one, even if an earlier fade isn't finished.
  const background = useAnimatedStyle(() => ({
    backgroundColor: withTiming(color, { duration: durationIcon }),
  }));
  // The progress picks from the glyphs by position: 0 is the stopwatch and 1 the hourglass.
  const progress = useProgress(isTimer(clockValue) ? 1 : 0);

  return (
    <Pressable
      {...keepFocus}
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      style={fieldStyles.square}
    >
      <Animated.View style={[fieldStyles.face, { borderColor: borderBlack }, background]}>
        <GlyphSwap
          progress={progress}
          glyphs={[
            <Icon key="stopwatch" name="timer-outline" size={scale(22)} color={textWhite} />,
            <Icon key="hourglass" name="timer-sand" size={scale(22)} color={textWhite} />,
          ]}
        />
      </Animated.View>
    </Pressable>
  );
}
