import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useMode } from "@/hooks";
import { c, colors, sc, shadowTranslate } from "@/theme";

/** The box of a dialog with a long content, standing on its shadow. */
export function DialogFrame({ color, children }: { color: string; children: ReactNode }) {
  const { borderBlack, shadow } = colors[useMode()];
  return (
    <View style={[styles.shadow, { borderColor: borderBlack, backgroundColor: shadow }]}>
      <View style={[styles.box, { borderColor: borderBlack, backgroundColor: color }]}>{children}</View>
    </View>
  );
}

/** Of what scrolls in a dialog: it passes under the lower edge and ends above it. */
export const scrolledContentStyle = { paddingBottom: c.py14.paddingVertical };

const { borderRadius, borderWidth, shadowOffset } = sc.buttonWide;

const styles = StyleSheet.create({
  shadow: {
    width: "90%",
    maxHeight: "80%",
    borderWidth,
    borderRadius,
    ...shadowTranslate(shadowOffset),
  },
  box: {
    ...c.px18,
    paddingTop: c.py14.paddingVertical,
    flexShrink: 1,
    alignItems: "center",
    borderWidth,
    borderRadius: 0.8 * borderRadius,
    ...shadowTranslate(-shadowOffset),
  },
});
