/*
 * Turns a ScoreText into one fitted line for the first column, in a colour that has passed through
 * readable for its zone and size.
 */
import type { StyleProp, TextStyle } from "react-native";
import { t } from "@/core/language";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale } from "@/theme";
import type { ScoreText } from "../items";
import { useSheet } from "./sheet";
import { useReadable } from "./useReadable";

/**
 * A text with a key is translated; one without shows its content as it stands.
 */
export const textOf = (text: ScoreText) => ("key" in text ? t(text.key) : text.content);

type SignTextProps = {
  text: ScoreText;
  height: number;
  fontSize: number;
  fontFamily?: string;
  color?: string;
  zone: "logo" | "sigma";
  /**
   * Comes last in the list, so it overrides the size, font and colour before it.
   */
  style?: StyleProp<TextStyle>;
};

/** A logo or total sign that is a word, on one line of the first column. */
export function SignText({ text, height, fontSize, fontFamily, color, zone, style }: SignTextProps) {
  const { layout, mode } = useSheet();
  const readable = useReadable();
  return (
    <FittedText
      width={layout.widthFirstColumn - 2 * scale(3)}
      height={height}
      style={[
        c.textCenter,
        { fontSize, fontFamily, color: readable(color ?? colors[mode].text, { zone }, fontSize) },
        style,
      ]}
    >
      {textOf(text)}
    </FittedText>
  );
}
