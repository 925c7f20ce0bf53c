import type { TextStyle } from "react-native";
import { withSystemFont } from "./fontFamily";
import { type OutlinedTextProps, outlinedFont } from "./OutlinedText.types";
import { Text } from "./Text";

export type { OutlinedTextProps };

/** Letters with an outline and a hard shadow, on as many lines as allowed. */
export function OutlinedText(props: OutlinedTextProps) {
  const { fontSize, outlineWidth = 0, shadowOffset = 0, textAlign = "center", maxLines, ellipsis } = props;
  const { drawOutline = true, drawShadow = true } = props;
  // What overflows is cut, and the outline and the accents must not be.
  const room = Math.ceil(outlineWidth / 2 + fontSize * 0.1);
  const cut = maxLines === 1 && !ellipsis ? { textOverflow: "clip" } : undefined;

  const style = {
    ...outlinedFont,
    fontFamily: withSystemFont(outlinedFont.fontFamily),
    // For letters that the face lacks; its own must not be thickened once more.
    fontWeight: 900,
    fontSynthesis: "none",
    fontSize,
    textAlign,
    color: props.color,
    width: props.width + 2 * room,
    height: props.height === undefined ? undefined : props.height + 2 * room,
    padding: room,
    margin: -room,
    userSelect: "none",
    WebkitTextStroke: drawOutline && outlineWidth > 0 ? `${outlineWidth}px ${props.colorOutline}` : undefined,
    paintOrder: "stroke fill",
    filter:
      drawShadow && shadowOffset > 0
        ? `drop-shadow(${shadowOffset}px ${shadowOffset}px 0 ${props.colorShadow})`
        : undefined,
    ...cut,
  };

  return (
    <Text numberOfLines={maxLines} style={style as unknown as TextStyle}>
      {props.text}
    </Text>
  );
}
