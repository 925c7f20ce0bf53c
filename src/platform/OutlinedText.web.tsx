import type { TextStyle } from "react-native";
import { cutLine, lettersOf, shrunkShare } from "./cutLines";
import { withSystemFont } from "./fontFamily";
import { useLetters } from "./letters.web";
import { type OutlinedTextProps, outlinedFont } from "./OutlinedText.types";
import { ownColors } from "./ownColors";
import { Text } from "./Text";

export type { OutlinedTextProps };

const font = {
  fontFamily: withSystemFont(outlinedFont.fontFamily),
  // For letters that the face lacks; its own must not be thickened once more.
  fontWeight: 900,
  fontSynthesis: "none",
  textRendering: "geometricPrecision",
} as const;

/** Letters with an outline and a hard shadow, on as many lines as allowed. */
export function OutlinedText(props: OutlinedTextProps) {
  const { textAlign = "center", maxLines, ellipsis = "", drawOutline = true, drawShadow = true } = props;
  const letters = useLetters(font);
  // Browsers space whole letters, not their marks.
  const widthOf = (text: string) =>
    letters.widthOf(text) * props.fontSize + lettersOf(text).length * outlinedFont.letterSpacing;

  const isLine = maxLines === 1;
  const share = isLine ? shrunkShare(widthOf(props.text), props.width, props.minimumFontScale) : 1;
  const text = isLine ? cutLine(props.text, props.width / share, ellipsis, widthOf) : props.text;
  const outlineWidth = share * (props.outlineWidth ?? 0);
  const shadowOffset = share * (props.shadowOffset ?? 0);
  // What overflows is cut, and the outline and the accents must not be.
  const room = Math.ceil(outlineWidth / 2 + props.fontSize * 0.1);

  const style = {
    ...font,
    letterSpacing: share * outlinedFont.letterSpacing,
    fontSize: share * props.fontSize,
    lineHeight: share < 1 ? letters.lineHeight * props.fontSize : undefined,
    textAlign,
    color: props.color,
    width: props.width + 2 * room,
    height: props.height === undefined ? undefined : props.height + 2 * room,
    // Its parent is only as wide as the lines.
    maxWidth: "none",
    padding: room,
    margin: -room,
    textOverflow: "clip",
    userSelect: "none",
    WebkitTextStroke: drawOutline && outlineWidth > 0 ? `${outlineWidth}px ${props.colorOutline}` : undefined,
    paintOrder: "stroke fill",
    // High contrast would paint letters and outline alike.
    ...ownColors,
    filter:
      drawShadow && shadowOffset > 0
        ? `drop-shadow(${shadowOffset}px ${shadowOffset}px 0 ${props.colorShadow})`
        : undefined,
  };

  return (
    <Text numberOfLines={maxLines} style={style as unknown as TextStyle}>
      {text}
    </Text>
  );
}
