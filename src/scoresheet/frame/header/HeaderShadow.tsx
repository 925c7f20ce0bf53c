/*
 * Marks the lower edge of the header while rows lie beneath it: a shadow in light mode, and in
 * dark mode a thin line if the look asks for one.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { colors, scale, u } from "@/theme";
import { EdgeShadow } from "../EdgeShadow";
import { useSheet } from "../sheet";

const fadeIn = FadeIn.duration(150);
const fadeOut = FadeOut.duration(150);

/** Under the names, once rows are scrolled beneath them. */
export function HeaderShadow({ isScrolled, children }: { isScrolled: boolean; children?: ReactNode }) {
  const { look, layout, mode } = useSheet();
  // A null child switches the shadow off, while an undefined one means the usual shadow; the two
  // must not be treated alike.
  if (!isScrolled || children === null) return null;
  const usual =
    mode === "light" ? (
      <EdgeShadow opacity from="top" height={0.2 * layout.heightPlayerLine} />
    ) : (
      look.darkHeaderShadow && <View style={[styles.line, { backgroundColor: colors.dark.text }]} />
    );

  return (
    <Animated.View entering={fadeIn} exiting={fadeOut} style={styles.edge}>
      {children ?? usual}
    </Animated.View>
  );
}

/**
 * Hangs just below its parent without adding to its height, and lets touches through to what lies
 * under it.
 */
const styles = StyleSheet.create({
  edge: { position: "absolute", top: "100%", width: "100%", pointerEvents: "none", ...u.zHeaderShadow },
  line: { height: scale(0.75) },
});
