/*
 * Shows one short message over the current screen, dropping in from above and closing when
 * pressed. The text and the closing action come from the toast store; ScreenLayout mounts the
 * component only while that store calls it visible, so hiding the toast there is what sets off the
 * exit animation.
 */
import { Pressable, StyleSheet } from "react-native";
import Animated, { FadeInUp, FadeOut } from "react-native-reanimated";
import { useStoreToast } from "@/core/stores";
import { useDimensions, useMode } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c, colors, easeInOut, scale, sg, u } from "@/theme";

/**
 * Built once outside the component, so that a new render doesn't make new animations.
 */
const entering = FadeInUp.duration(300).easing(easeInOut);
const exiting = FadeOut.duration(300).easing(easeInOut);

/** The short message above the tab bar. */
export function Toast() {
  const mode = useMode();
  // Both heights and a gap of scale(12) hold the message clear of the bar below it.
  const { heightTabBar, heightNavBar } = useDimensions();
  const text = useStoreToast((state) => state.props.text);
  const closeToast = useStoreToast((state) => state.closeToast);
  const { buttonWideFlipped, buttonBorderFlipped } = colors[mode];

  return (
    <Animated.View
      entering={entering}
      exiting={exiting}
      style={[styles.row, u.zToast, { bottom: heightNavBar + heightTabBar + scale(12) }]}
    >
      <Pressable
        role="alert"
        onPress={closeToast}
        style={[
          styles.pill,
          c.roundedFull,
          c.px16,
          c.py6,
          { backgroundColor: buttonWideFlipped, borderColor: buttonBorderFlipped },
        ]}
      >
        <FittedText
          style={[
            c.fontSemibold,
            c.textLg,
            { color: mode === "light" ? colors.light.text : colors.dark.buttonBorderFlipped },
          ]}
        >
          {text}
        </FittedText>
      </Pressable>
    </Animated.View>
  );
}

/**
 * The row spans the whole width to centre the pill, so "box-none" lets presses beside the pill
 * through to the screen.
 */
const styles = StyleSheet.create({
  row: { position: "absolute", width: "100%", alignItems: "center", pointerEvents: "box-none" },
  pill: {
    alignItems: "center",
    justifyContent: "center",
    minWidth: "66%",
    maxWidth: "95%",
    borderWidth: sg.borderWidth.xs,
    boxShadow: "0px 2px 3.84px #0a0a0a40",
  },
});
