/*
 * Centres a drawing in a box of the given size and tints it with the look's color1, so that glyphs
 * follow light and dark mode together.
 */
import { type StyleProp, View, type ViewStyle } from "react-native";
import { u } from "@/theme";
import { ImageCustom } from "../../frame/ImageCustom";
import { useSheet } from "../../frame/sheet";
import type { ScoreDrawing } from "../../items";

type GlyphProps = { drawing: ScoreDrawing; width: number; height: number; style?: StyleProp<ViewStyle> };

/**
 * The caller's style comes last and can override even width and height.
 */
export function Glyph({ drawing, width, height, style }: GlyphProps) {
  const { look } = useSheet();
  return (
    <View style={[u.centerContent, { width, height }, style]}>
      <ImageCustom data={drawing} widthContainer={width} heightContainer={height} colorSvg={look.color1} />
    </View>
  );
}
