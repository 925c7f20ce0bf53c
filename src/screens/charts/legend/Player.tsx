/*
 * One entry of the legend: a pressable card with the player's name on a plate of their colour and
 * a box for the score. It doesn't keep whether the line is shown; a press calls onPress, and the
 * answer comes back as isActive, which sets shadow, opacity and accessibility state. The name
 * needs a width in pixels, so the card renders without it first, measures the space and then draws
 * it. Sinking and fading are transitions that follow from changed styles.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View, type ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { Shadow, TextSkia } from "@/components/text";
import { handleHaptics } from "@/core/device";
import { formatNumber, language } from "@/core/language";
import { useMode } from "@/hooks";
import { ownColors } from "@/platform/ownColors";
import { pressWithoutDelay } from "@/platform/press";
import { c, colors, playerColor, sc, scale, sg, shadowTranslate, u } from "@/theme";
import type { PlayerSeries } from "../playerSeries";
import { Score } from "./Score";

/**
 * The whole series is taken rather than its last value, because the score box shows the value of
 * whichever turn is touched.
 */
type PlayerProps = PlayerSeries & { disabled: boolean; onPress: () => void };

/** A player's name and value; a press hides or shows the player's line. */
export function Player({ player, values, isActive, disabled, onPress }: PlayerProps) {
  const mode = useMode();
  // Set by the layout of the name's container. That container fills what the row leaves free, so
  // its width doesn't depend on the name and drawing the name sets off no further measuring.
  const [widthName, setWidthName] = useState(0);
  const { shadow, chartCardShadowInactive, background, textWhite } = colors[mode];

  const press = () => {
    onPress();
    handleHaptics();
  };

  // While the width is 0 this is false, which React renders as nothing, so the text is never laid
  // out in a container without width.
  const name = widthName > 0 && (
    <TextSkia
      text={player.name}
      textAlign="center"
      ellipsis="."
      height={1.4 * c.textXl.fontSize}
      widthContainer={widthName}
      color={textWhite}
      disabled
      otherStyle={{ transform: [{ translateY: scale(shiftsDown[language] ?? 0) }] }}
    />
  );

  // The content is hidden from screen readers, so the label has to carry name and value. It gives
  // the last value even during a touch, and needs a series with at least one. The plain background
  // lies outside the fading part: at opacity 0.6 the plate blends with it instead of letting the
  // shadow show through.
  return (
    <Pressable
      {...pressWithoutDelay}
      disabled={disabled}
      onPress={press}
      accessibilityRole="button"
      accessibilityLabel={`${player.name}\n${formatNumber(values.at(-1)!)}`}
      accessibilityState={{ selected: isActive }}
      aria-pressed={isActive}
    >
      {({ pressed }) => (
        <View aria-hidden>
          <Shadow
            color={isActive ? shadow : chartCardShadowInactive}
            borderRadius={borderRadius}
            shadowOffset={shadowOffset}
          />
          <Animated.View style={[styles.sinking, shadowTranslate(shadowOffset, pressed)]}>
            <View style={[u.absoluteFill, { borderRadius, backgroundColor: background }]} />
            <Animated.View style={[styles.fading, { opacity: isActive ? 1 : 0.6 }]}>
              <View
                style={[
                  c.absolute,
                  c.inset0,
                  styles.plate,
                  ownColors,
                  { backgroundColor: playerColor(mode, player.color), borderColor: shadow },
                ]}
              />
              <View style={styles.name} onLayout={(event) => setWidthName(event.nativeEvent.layout.width)}>
                {name}
              </View>
              <Score values={values} />
            </Animated.View>
          </Animated.View>
        </View>
      )}
    </Pressable>
  );
}

/** Of the name, in scripts whose letters don't sit in the middle of their line. */
const shiftsDown: Record<string, number> = { ja: -0.5, ko: -0.75, hi: 0.25, th: -1 };

const { borderRadius } = c.roundedSm;
/**
 * One value for both the shadow's offset and the way a pressed card sinks, which keeps the two in
 * step.
 */
const shadowOffset = sg.shadowOffset.sm;
const { animation } = sc.buttonContainer;

/**
 * The transition properties are meant for Reanimated's Animated.View, hence the casts. Fading
 * takes one and a half times as long as sinking.
 */
const styles = StyleSheet.create({
  sinking: { transitionProperty: "transform", transitionDuration: animation } as ViewStyle,
  fading: {
    flexDirection: "row",
    alignItems: "center",
    columnGap: scale(7),
    paddingLeft: scale(7),
    paddingRight: scale(4),
    paddingVertical: scale(0.5),
    transitionProperty: "opacity",
    transitionDuration: 1.5 * animation,
  } as ViewStyle,
  plate: { borderRadius, borderWidth: sg.borderWidth.xs },
  name: { flex: 1 },
});
