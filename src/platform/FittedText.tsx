import type { FittedTextProps } from "./FittedText.types";
import { mostLinesOf } from "./fitText";
import { Text } from "./Text";

/** A text that is drawn smaller where it would not fit its box, and is cut only after that. */
export function FittedText({ width, height, style, numberOfLines = 1, ...props }: FittedTextProps) {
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
