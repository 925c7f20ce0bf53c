import { type ReactNode, useEffect } from "react";
import { View } from "react-native";
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useMode } from "@/hooks";
import { colors, sc } from "@/theme";
import { fieldStyles } from "./fieldStyles";

/** Runs to each new number while an icon changes; stands at the first. */
export function useProgress(target: number) {
  const progress = useSharedValue(target);
  useEffect(() => {
    progress.set(withTiming(target, { duration: sc.controllerBoolean.durationIcon }));
  }, [progress, target]);
  return progress;
}

/** The room of a square at a field's end. */
export const IconsContainer = ({ children }: { children: ReactNode }) => (
  <View style={fieldStyles.square}>{children}</View>
);

type BlendedSquareProps = {
  progress: SharedValue<number>;
  /** The colours at 0, 1 and so on. */
  blend: string[];
  children: ReactNode;
};

/** A square whose colour follows its setting. */
export function BlendedSquare({ progress, blend, children }: BlendedSquareProps) {
  const mode = useMode();
  const steps = blend.map((_, index) => index);
  const background = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), steps, blend),
  }));
  return (
    <Animated.View style={[fieldStyles.face, { borderColor: colors[mode].borderBlack }, background]}>
      {children}
    </Animated.View>
  );
}

type GlyphSwapProps = {
  progress: SharedValue<number>;
  /** Shown at 0 and at 1. */
  glyphs: [ReactNode, ReactNode];
};

/** One glyph shrinks to nothing while the other grows in its place. */
export function GlyphSwap({ progress, glyphs }: GlyphSwapProps) {
  const first = useAnimatedStyle(() => ({ transform: [{ scale: 1 - progress.get() }] }));
  const second = useAnimatedStyle(() => ({ transform: [{ scale: progress.get() }] }));
  return (
    <>
      <Animated.View style={[fieldStyles.glyph, first]}>{glyphs[0]}</Animated.View>
      <Animated.View style={[fieldStyles.glyph, second]}>{glyphs[1]}</Animated.View>
    </>
  );
}
