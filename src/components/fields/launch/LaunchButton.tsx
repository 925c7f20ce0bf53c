/*
 * Draws a floating button that goes from a small rocket in a corner to a wide bar with a title as
 * progressValue goes from 0 to 1. The caller owns that progress, the submission and the action;
 * the button itself only keeps how far it is pressed in. Shared values drive place, press and
 * cross-fade without a render, while isSubmitting also swaps the content for a spinner through
 * one.
 */
import { useEffect } from "react";
import { ActivityIndicator, Pressable, StyleSheet } from "react-native";
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import Svg, { Path } from "react-native-svg";
import { Shadow } from "@/components/text";
import { useDimensions, useHandedness, useMode } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { useKeyboardProgress } from "@/platform/keyboard";
import { pressWithoutDelay } from "@/platform/press";
import { colors, sc, scale, sf, sg, u } from "@/theme";
import { rocketPath } from "./rocketPath";

type LaunchButtonProps = {
  title: string;
  /** 0: the rocket in the corner of the user's hand; 1: a bar across the screen. */
  progressValue: SharedValue<number>;
  onPress: () => void;
  isSubmitting: boolean;
};

const { height, borderRadius, borderWidth, shadowOffset, durationPressed } = sc.buttonWide;
const sizeRocket = sf.sizeRocketButton;
const padding = sg.paddingScreenContainer;
/** From the corner to the rocket. */
const edge = scale(8) + padding;

/** Starts the game that the form describes. */
export function LaunchButton({ title, progressValue, onPress, isSubmitting }: LaunchButtonProps) {
  const { buttonWide, buttonWideShadow, textBlack } = colors[useMode()];
  const { widthScreen } = useDimensions();
  const isRightHanded = useHandedness() === "rightHanded";
  const keyboard = useKeyboardProgress();

  // At 0 the insets near and far add up to the screen's width less sizeRocket, so the button is
  // that wide, less the shadowOffset kept free at the right. At 1 both insets equal padding, and
  // the hand makes no difference. In between each measure is blended, at 0.5 halfway. The button
  // fades out as the keyboard's progress rises.
  const place = useAnimatedStyle(() => {
    const blend = (rocket: number, bar: number) => interpolate(progressValue.get(), [0, 1], [rocket, bar]);
    const near = blend(edge, padding);
    const far = blend(widthScreen - sizeRocket - edge, padding);
    return {
      height: blend(sizeRocket, height),
      bottom: blend(edge, sg.rowGapScrollView),
      left: isRightHanded ? far : near,
      right: (isRightHanded ? near : far) + shadowOffset,
      opacity: 1 - keyboard.get(),
    };
  });

  const isPressed = useSharedValue(false);
  // Carries the prop into a shared value for sunk to read. The argument counts only at the first
  // render, so the effect has to pass on later changes.
  const submitting = useSharedValue(isSubmitting);
  useEffect(() => submitting.set(isSubmitting), [submitting, isSubmitting]);
  // While submitting, the button stays fully down with or without a finger on it; afterwards it
  // moves back over durationPressed to what isPressed says.
  const sunk = useDerivedValue(() =>
    submitting.get() ? 1 : withTiming(isPressed.get() ? 1 : 0, { duration: durationPressed }),
  );
  // At 0.5 the face has moved half of shadowOffset to the right and as far down. The shadow lies
  // outside this style and stays where it is.
  const face = useAnimatedStyle(() => ({
    transform: [{ translateX: sunk.get() * shadowOffset }, { translateY: sunk.get() * shadowOffset }],
  }));

  // Rocket and title lie in the same place and fade against each other: at a progress of 0.3 the
  // rocket is at 0.7 and the title at 0.3.
  const rocket = useAnimatedStyle(() => ({ opacity: 1 - progressValue.get() }));
  // The title also grows with the bar, from nothing to its full size. It is hidden from screen
  // readers because the Pressable already carries it as its label.
  const text = useAnimatedStyle(() => ({
    opacity: progressValue.get(),
    transform: [{ scale: progressValue.get() }],
  }));

  return (
    <Animated.View style={[styles.place, place]}>
      <Shadow color={buttonWideShadow} borderRadius={borderRadius} shadowOffset={shadowOffset} />
      <Pressable
        {...pressWithoutDelay}
        onPress={onPress}
        onPressIn={() => isPressed.set(true)}
        onPressOut={() => isPressed.set(false)}
        accessibilityRole="button"
        accessibilityLabel={title}
        style={u.absoluteFill}
      >
        <Animated.View
          style={[styles.face, { backgroundColor: buttonWide, borderColor: buttonWideShadow }, face]}
        >
          {isSubmitting ? (
            <ActivityIndicator size={scale(27)} color={textBlack} />
          ) : (
            <>
              <Animated.View style={[styles.layer, rocket]}>
                <Svg width={scale(23)} height={scale(23)} viewBox="0 0 24 24">
                  <Path
                    d={rocketPath}
                    fill="none"
                    stroke={textBlack}
                    strokeWidth={2}
                    strokeLinecap="round"
                    strokeLinejoin="round"
                  />
                </Svg>
              </Animated.View>
              <Animated.View aria-hidden style={[styles.layer, text]}>
                <FittedText style={[styles.title, { color: textBlack }]}>{title}</FittedText>
              </Animated.View>
            </>
          )}
        </Animated.View>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute" },
  face: { ...u.absoluteFill, ...u.centerContent, borderWidth, borderRadius },
  layer: { position: "absolute" },
  title: { fontFamily: sc.buttonWide.fontFamily.title, fontSize: sc.buttonWide.fontSize.title },
});
