/*
 * Draws outlined letters as SVG, which does not break lines by itself. An invisible text of the
 * same font is laid out first and reports its lines; these go into the state, and the next render
 * cuts, shrinks and paints them. Measurements therefore belong to the full font size, and the
 * share converts them where a single line is drawn smaller.
 */
import { useState } from "react";
import { StyleSheet, type TextLayoutLine, View } from "react-native";
import Svg, { Text as SvgText } from "react-native-svg";
import { cutLines, shrunkShare, widthOfAll } from "./cutLines";
import { type OutlinedTextProps, outlinedFont } from "./OutlinedText.types";
import { Text } from "./Text";

export type { OutlinedTextProps };

const anchors = { left: "start", center: "middle", right: "end" } as const;

/** Letters with an outline and a hard shadow, on as many lines as allowed. */
export function OutlinedText(props: OutlinedTextProps) {
  const { width, textAlign = "center", maxLines, drawOutline = true, drawShadow = true } = props;
  // Empty until the first layout: until then no letters are drawn, and the height is 0 unless the
  // caller gives one.
  const [lines, setLines] = useState<TextLayoutLine[]>([]);

  const share = maxLines === 1 ? shrunkShare(widthOfAll(lines), width, props.minimumFontScale) : 1;
  const fontSize = share * props.fontSize;
  const outlineWidth = share * (props.outlineWidth ?? 0);
  const shadowOffset = share * (props.shadowOffset ?? 0);
  // The lines were measured at full size, so the width is scaled up instead: at a share of 0.8, a
  // width of 200 has room for 250.
  const drawn = cutLines(lines, width / share, maxLines, props.ellipsis);
  const lineHeight = lines[0]?.height ?? 0;
  /** Smaller letters stand in the middle of their line. */
  const baseline = share * (lines[0]?.ascender ?? 0) + ((1 - share) * lineHeight) / 2;
  const height = props.height ?? drawn.length * lineHeight;
  // Outline, shadow and accents lie outside the lines.
  const room = Math.ceil(outlineWidth + shadowOffset + fontSize * 0.2);
  const x = { left: 0, center: width / 2, right: width }[textAlign];

  // Adding the room makes up for the SVG's start that far outside the view.
  const layer = (name: string, offset: number, paint: { fill: string; stroke?: string }) =>
    drawn.map((text, index) => (
      <SvgText
        key={`${name}${lines[index]?.y}`}
        {...outlinedFont}
        {...paint}
        strokeWidth={paint.stroke ? outlineWidth : 0}
        strokeLinejoin="round"
        fontSize={fontSize}
        textAnchor={anchors[textAlign]}
        x={room + x + offset}
        y={room + (lines[index]?.y ?? 0) + baseline + offset}
      >
        {text}
      </SvgText>
    ));

  const { color, colorOutline = color, colorShadow = color } = props;
  // Later layers cover earlier ones, so the shadow comes first and the letters last, over the
  // inner half of the outline.
  return (
    <View style={{ width, height }} accessible accessibilityRole="text" accessibilityLabel={props.text}>
      <Text
        onTextLayout={(event) => setLines(event.nativeEvent.lines)}
        style={[styles.measured, outlinedFont, { fontSize: props.fontSize, width }]}
      >
        {props.text}
      </Text>
      <Svg
        width={width + 2 * room}
        height={height + 2 * room}
        style={{ position: "absolute", left: -room, top: -room }}
      >
        {drawShadow && layer("shadow", shadowOffset, { fill: colorShadow, stroke: colorShadow })}
        {drawOutline && layer("outline", 0, { fill: colorOutline, stroke: colorOutline })}
        {layer("text", 0, { fill: color })}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ measured: { position: "absolute", opacity: 0 } });
