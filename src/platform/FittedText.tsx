import { useState } from "react";
import { StyleSheet, type TextLayoutLine } from "react-native";
import type { FittedTextProps } from "./FittedText.types";
import { mostLinesOf, shareAmong, squeezed } from "./fitText";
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
  const box = [width !== undefined && { width }, height !== undefined && { maxHeight: height }];
  // With a line to spare, phones would rather break a long word than draw it smaller.
  const lines = typeof props.children === "string" ? mostLinesOf(props.children) : numberOfLines;
  return (
    <Text
      numberOfLines={Math.min(lines, numberOfLines)}
      adjustsFontSizeToFit
      {...props}
      style={[style, box]}
    />
  );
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
        width={squeeze * width}
        adjustsFontSizeToFit={!share}
        style={[props.style, !!share && { fontSize: share * fontSize }, squeezed(style, squeeze)]}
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
