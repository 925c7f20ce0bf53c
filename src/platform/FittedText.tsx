import type { FittedTextProps } from "./FittedText.types";
import { Text } from "./Text";

/** A text that is drawn smaller where it would not fit its box, and is cut only after that. */
export function FittedText({ width, height, style, ...props }: FittedTextProps) {
  const box = [width !== undefined && { width }, height !== undefined && { maxHeight: height }];
  return <Text numberOfLines={1} adjustsFontSizeToFit {...props} style={[style, box]} />;
}
