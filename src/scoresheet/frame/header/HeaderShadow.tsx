import { StyleSheet, View } from "react-native";
import Animated, { FadeIn, FadeOut } from "react-native-reanimated";
import { colors, scale, u } from "@/theme";
import { EdgeShadow } from "../EdgeShadow";
import { useSheet } from "../sheet";

const fadeIn = FadeIn.duration(150);
const fadeOut = FadeOut.duration(150);

/** Under the names, once rows are scrolled beneath them. */
export function HeaderShadow({ isScrolled }: { isScrolled: boolean }) {
  const { look, layout, mode } = useSheet();
  const isDue = isScrolled || look.steadyHeaderShadow;
  const isShown = isDue && (mode === "light" || look.darkHeaderShadow) && !look.noHeaderShadow;
  const isLine = mode === "dark" || look.lightHeaderShadowLine;
  if (!isShown) return null;

  return (
    <Animated.View entering={fadeIn} exiting={fadeOut} style={styles.edge}>
      {isLine ? (
        <View style={[styles.line, { backgroundColor: colors[mode].text }, look.headerShadowDarkStyles]} />
      ) : (
        <EdgeShadow opacity from="top" height={0.2 * layout.heightPlayerLine} />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  edge: { position: "absolute", top: "100%", width: "100%", pointerEvents: "none", ...u.zHeaderShadow },
  line: { height: scale(0.75) },
});
