import { useEffect } from "react";
import { AccessibilityInfo, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import Animated, { Easing, FadeIn, FadeOut } from "react-native-reanimated";
import { useMode } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c, colors, sc, scale } from "@/theme";

type ErrorMessageProps = { errorMessage?: string; otherStyle?: StyleProp<ViewStyle> };

// It waits until the typed text has made room.
const { duration } = sc.errorMessage;
const entering = FadeIn.duration(duration).delay(200).easing(Easing.linear);
const exiting = FadeOut.duration(duration).delay(200).easing(Easing.linear);

/** One line under a field's text, over the bottom edge of its row. */
export function ErrorMessage({ errorMessage, otherStyle }: ErrorMessageProps) {
  const { textRed } = colors[useMode()];
  // Browsers tell an alert by themselves.
  useEffect(() => {
    if (errorMessage) AccessibilityInfo.announceForAccessibility(errorMessage);
  }, [errorMessage]);
  return (
    <Animated.View role="alert" entering={entering} exiting={exiting} style={[styles.place, otherStyle]}>
      <FittedText style={[c.fontSemibold, c.textXxs, { color: textRed }]}>{errorMessage}</FittedText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: "absolute", left: 0, right: 0, bottom: scale(2), pointerEvents: "none" },
});
