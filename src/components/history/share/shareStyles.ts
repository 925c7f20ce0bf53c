import { StyleSheet } from "react-native";
import { c, sc, scale } from "@/theme";

export const shareStyles = StyleSheet.create({
  /** Holds the code or the camera's picture; gives way where the screen is low. */
  square: { alignSelf: "center", flexShrink: 1, overflow: "hidden" },
  subtitle: {
    ...c.textCenter,
    fontFamily: sc.buttonWide.fontFamily.title,
    fontSize: sc.buttonWide.fontSize.title,
  },
  hint: { fontFamily: c.fontRobotoItalic.fontFamily, ...c.textLg, marginTop: scale(10) },
});
