import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { FittedText } from "@/platform/FittedText";
import { c, colors, scale } from "@/theme";
import { type ScoreItem, textOf } from "../items";
import { ImageCustom } from "./ImageCustom";
import { useSheet } from "./sheet";
import { useReadable } from "./useReadable";

type SignProps = {
  sign?: ScoreItem;
  zone: "logo" | "sigma";
  /** Of the line that it begins. */
  height: number;
  color?: string;
  /** Of a word. */
  fontSize: number;
  fontFamily?: string;
  textStyle?: StyleProp<TextStyle>;
  pictureStyle?: StyleProp<ImageStyle>;
};

/** The game's logo or total sign in the first column: a picture, or a word on one line. */
export function Sign({ sign, zone, height, color, fontSize, fontFamily, ...styles }: SignProps) {
  const { look, layout, mode } = useSheet();
  const readable = useReadable();
  if (sign?.type !== "text") {
    return (
      <ImageCustom
        data={sign}
        heightContainer={height}
        translateX={layout.widthFirstColumn * (look.itemsTranslateX ?? 0)}
        colorSvg={color}
        otherStyles={styles.pictureStyle}
      />
    );
  }
  // The letters are fitted into what the paddings leave.
  const {
    paddingHorizontal = 0,
    paddingLeft: marginLeft = paddingHorizontal,
    paddingRight: marginRight = paddingHorizontal,
    ...textStyle
  } = StyleSheet.flatten(styles.textStyle) ?? {};
  const tone = readable(color ?? colors[mode].text, { zone }, textStyle.fontSize ?? fontSize);
  return (
    <FittedText
      width={layout.widthFirstColumn - 2 * scale(3) - Number(marginLeft) - Number(marginRight)}
      height={height}
      style={[c.textCenter, { fontSize, fontFamily, color: tone }, { marginLeft, marginRight }, textStyle]}
    >
      {textOf(sign)}
    </FittedText>
  );
}
