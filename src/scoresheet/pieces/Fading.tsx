import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import Animated, { FadeIn, FadeOut, LayoutAnimationConfig } from "react-native-reanimated";
import { u } from "@/theme";

const fadeIn = FadeIn.duration(200);
const fadeOut = FadeOut.duration(200);

/** A mark over its whole place that fades in and out. What is on from the beginning is simply there. */
export const Fading = ({ isOn, children }: { isOn: boolean; children: ReactNode }) => (
  <LayoutAnimationConfig skipEntering>
    {isOn && (
      <Animated.View entering={fadeIn} exiting={fadeOut} style={styles.layer}>
        {children}
      </Animated.View>
    )}
  </LayoutAnimationConfig>
);

const styles = StyleSheet.create({
  layer: { ...u.absoluteFill, ...u.centerContent, pointerEvents: "none" },
});
