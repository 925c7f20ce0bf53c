/*
 * Holds an animated icon for each setting that is on or off, in a table keyed by the setting's
 * name. Each icon turns its boolean into a progress from 0 for false to 1 for true, which blends
 * the colour of the square. Two of them turn a single glyph with that progress; the other four go
 * through SwappedIcon and change between two glyphs.
 */
import type { ComponentType } from "react";
import Animated, { interpolate, useAnimatedStyle } from "react-native-reanimated";
import { Icon, type IconName } from "@/components/text";
import type { CounterSettings } from "@/core/records";
import { useHandedness, useMode } from "@/hooks";
import { colors, scale } from "@/theme";
import { BlendedSquare, GlyphSwap, IconsContainer, useProgress } from "../FieldSquare";

/**
 * Maps each key to itself if its setting is a boolean and to never if it isn't, then joins the
 * results into a union. A new boolean setting therefore has to get an icon in the table below
 * before the code compiles.
 */
type BooleanSetting = {
  [Key in keyof CounterSettings]: CounterSettings[Key] extends boolean ? Key : never;
}[keyof CounterSettings];

type IconProps = { value: boolean };

/** An arrow that points up when the highest score wins, and down for the lowest. */
function IconsCriterion({ value }: IconProps) {
  const theme = colors[useMode()];
  const progress = useProgress(Number(value));
  // The glyph points right, so 45 degrees turn it down and -45 up; halfway, at 0.5, it lies level.
  // The shifts come after the rotation and so follow the arrow's turned axes.
  const turned = useAnimatedStyle(() => ({
    transform: [
      { rotate: `${interpolate(progress.get(), [0, 1], [45, -45])}deg` },
      { translateX: 2 },
      { translateY: interpolate(progress.get(), [0, 1], [-1, 0]) },
    ],
  }));
  return (
    <IconsContainer>
      <BlendedSquare progress={progress} blend={[theme.iconCriterionFalse, theme.iconCriterionTrue]}>
        <Animated.View style={turned}>
          <Icon name="arrow-right" size={scale(24)} color={theme.textWhite} />
        </Animated.View>
      </BlendedSquare>
    </IconsContainer>
  );
}

/** A turning arrow, mirrored when the players sit counterclockwise. */
function IconsDirection({ value }: IconProps) {
  const theme = colors[useMode()];
  const progress = useProgress(Number(value));
  // False stands at 180 degrees, the mirror image, and true at 360, which looks like no turn at
  // all. At 0.5 the angle is 270 and the glyph is seen edge-on.
  const turned = useAnimatedStyle(() => ({
    transform: [{ rotateY: `${interpolate(progress.get(), [0, 1], [180, 360])}deg` }],
  }));
  return (
    <IconsContainer>
      <BlendedSquare progress={progress} blend={[theme.iconClockwiseFalse, theme.iconClockwiseTrue]}>
        <Animated.View style={turned}>
          <Icon name="rotate-right" size={scale(22)} color={theme.textWhite} />
        </Animated.View>
      </BlendedSquare>
    </IconsContainer>
  );
}

/** A robot counts the duration, or the player's hand. */
function IconsDuration({ value }: IconProps) {
  // The hand drawn for false is the one the user has chosen.
  const hand = useHandedness() === "rightHanded" ? "hand-back-right" : "hand-back-left";
  return <SwappedIcon value={value} color="iconDuration" glyphs={[hand, "robot"]} sizes={[19, 21]} />;
}

const IconsLast = ({ value }: IconProps) => (
  <SwappedIcon value={value} color="iconLast" glyphs={["border-none", "border-outside"]} sizes={[22, 22]} />
);

const IconsRandom = ({ value }: IconProps) => (
  <SwappedIcon
    value={value}
    color="iconRandom"
    glyphs={["order-bool-descending", "shuffle-variant"]}
    sizes={[21, 22]}
  />
);

const IconsRanking = ({ value }: IconProps) => (
  <SwappedIcon value={value} color="iconRanking" glyphs={["trophy-broken", "trophy"]} sizes={[21, 21]} />
);

type SwappedIconProps = IconProps & {
  /**
   * The start of two theme keys: "iconLast" reads iconLastFalse and iconLastTrue, so both must
   * exist in the theme.
   */
  color: "iconDuration" | "iconLast" | "iconRandom" | "iconRanking";
  /** For false and for true, as their sizes. */
  glyphs: [IconName, IconName];
  sizes: [number, number];
};

function SwappedIcon({ value, color, glyphs, sizes }: SwappedIconProps) {
  const theme = colors[useMode()];
  const progress = useProgress(Number(value));
  // Index 0 belongs to false and 1 to true, in the same order as the progress and the blend.
  const glyph = (index: 0 | 1) => (
    <Icon name={glyphs[index]} size={scale(sizes[index])} color={theme.textWhite} />
  );
  return (
    <IconsContainer>
      <BlendedSquare progress={progress} blend={[theme[`${color}False`], theme[`${color}True`]]}>
        <GlyphSwap progress={progress} glyphs={[glyph(0), glyph(1)]} />
      </BlendedSquare>
    </IconsContainer>
  );
}

export const booleanIcons: Record<BooleanSetting, ComponentType<IconProps>> = {
  rankingCriterionValue: IconsCriterion,
  randomFirstPlayerValue: IconsRandom,
  durationCalculationValue: IconsDuration,
  directionValue: IconsDirection,
  showRankingValue: IconsRanking,
  lastActivePlayerIndicatorValue: IconsLast,
};
