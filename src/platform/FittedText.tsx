import type { FittedTextProps } from "./FittedText.types";
import { Text } from "./Text";

/** In scripts that part their words; Chinese, Japanese and Thai don't. */
const isSingleWord = (text: unknown) =>
  typeof text === "string" && /^[^\s\u0e00-\u0e7f\u3040-\u30ff\u3400-\u9fff\uff00-\uffef]+$/.test(text);

/** A text that is drawn smaller where it would not fit its box, and is cut only after that. */
export function FittedText({ width, height, style, numberOfLines = 1, ...props }: FittedTextProps) {
  const box = [width !== undefined && { width }, height !== undefined && { maxHeight: height }];
  // On several lines the system would rather break a long word than draw it smaller.
  const lines = isSingleWord(props.children) ? 1 : numberOfLines;
  return <Text {...props} numberOfLines={lines} adjustsFontSizeToFit style={[style, box]} />;
}
