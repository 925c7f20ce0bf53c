/*
 * Draws one bulleted paragraph in the mode's text colour; the caller's style comes last and so
 * overrides the defaults.
 */
import type { StyleProp, TextStyle } from "react-native";
import { useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors } from "@/theme";

/** A line of thanks. */
export function ThxText({ text, style }: { text: string; style?: StyleProp<TextStyle> }) {
  const color = colors[useMode()].textBlack;
  return <Text style={[c.fontRegular, c.textBase, c.wFull, c.mb8, { color }, style]}>• {text}</Text>;
}
