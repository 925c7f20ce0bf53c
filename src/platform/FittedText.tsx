import { useState } from "react";
import { StyleSheet, type TextLayoutLine, type TextStyle } from "react-native";
import type { FittedTextProps } from "./FittedText.types";
import { mostLinesOf, shareAmong, squeezed, usualLinesOf } from "./fitText";
import { pixelDensity, roundToPixel } from "./screen";
import { Text } from "./Text";

/** A text that is drawn smaller where it would not fit its box, and is cut only after that. */
export function FittedText({ alike, minimumFontScale, ...rest }: FittedTextProps) {
  const { minimumAlikeScale, mostSqueezed, ...props } = rest;
  const { children, width } = props;
  const isMeasured = width !== undefined && typeof children === "string" && (alike || minimumFontScale);
  return isMeasured ? (
    <MeasuredText
      {...props}
      {...{ alike, minimumAlikeScale, minimumFontScale, mostSqueezed }}
      text={children}
      width={width}
    />
  ) : (
    <TextInBox {...props} />
  );
}

function TextInBox({ width, height, style, numberOfLines = 1, ...props }: FittedTextProps) {
  const text = typeof props.children === "string" ? props.children : "";
  // With a line to spare, phones would rather break a long word than draw it smaller.
  const mostLines = text ? Math.min(mostLinesOf(text), numberOfLines) : numberOfLines;
  const lines = Math.min(usualLinesOf(text), numberOfLines);
  return (
    <Text
      numberOfLines={mostLines}
      adjustsFontSizeToFit
      {...props}
      style={[
        style,
        width !== undefined && { width },
        height !== undefined && { maxHeight: height },
        closeLines(StyleSheet.flatten(style) ?? {}, lines, height),
      ]}
    />
  );
}

/** For a text whose lines have a height of their own. */
function closeLines({ fontSize = 14, lineHeight }: TextStyle, lines: number, height?: number) {
  if (!lineHeight) return;
  // The system shrinks letters alone: lines too high for the box would never fit. Android rounds them up.
  const highest = height ? (Math.floor((height * pixelDensity) / lines) - 0.01) / pixelDensity : lineHeight;
  const share = Math.min(1, highest / lineHeight);
  // Letters reach out of close lines, and Android cuts off what lies outside the view. It rounds paddings down;
  // with more added to them than this, it rounds some views up.
  const room = roundToPixel(0.25 * fontSize) + 0.0000005;
  return {
    fontSize: share * fontSize,
    lineHeight: share * lineHeight,
    paddingVertical: room,
    marginVertical: -room,
    maxHeight: height && height + 2 * room,
  };
}

type MeasuredTextProps = FittedTextProps & { text: string; width: number };

/**
 * The system fits each text by itself, and down to 4 points: its view takes no `minimumFontScale`. So one line that has
 * a smallest size, or shares its size with others, is measured out of sight first.
 */
function MeasuredText({
  text,
  alike = [],
  minimumAlikeScale,
  minimumFontScale = 0,
  mostSqueezed = 1,
  ...props
}: MeasuredTextProps) {
  const { width, height = Infinity } = props;
  const [lines, setLines] = useState<TextLayoutLine[]>([]);
  const style = StyleSheet.flatten(props.style) ?? {};
  const { fontSize = 14 } = style;

  const shareIn = (width: number) => {
    const [own = 1, ...others] = lines.map((line) => Math.min(1, width / line.width, height / line.height));
    return Math.max(minimumFontScale, shareAmong(own, others, minimumAlikeScale));
  };
  const share = lines.length > 0 && shareIn(mostSqueezed * width);
  const squeeze = share ? share / shareIn(width) : 1;
  // Android rounds the size and each letter's width to whole pixels: what fits exactly would end in "…".
  const room = share && share > minimumFontScale ? text.length / pixelDensity : 0;

  return (
    <>
      <Text
        aria-hidden
        onTextLayout={({ nativeEvent }) => setLines(nativeEvent.lines)}
        style={[props.style, styles.measured]}
      >
        {[text, ...alike].join("\n")}
      </Text>
      <TextInBox
        {...props}
        width={squeeze * width + room}
        adjustsFontSizeToFit={!share}
        style={[
          props.style,
          !!share && { fontSize: share * fontSize },
          squeezed(style, squeeze),
          { marginHorizontal: -room / 2 },
        ]}
      >
        {text}
      </TextInBox>
    </>
  );
}

const styles = StyleSheet.create({
  // Wide enough that no line is broken.
  measured: { position: "absolute", left: 0, width: 5000, opacity: 0, pointerEvents: "none" },
});
