/*
 * Centres one piece of text in a box of the given size, in the sheet's own font and its color1.
 * The style passed in comes last in the list, so it can override those, and the fitted width
 * leaves scale(1) free on either side.
 */
import { type StyleProp, type TextStyle, View } from "react-native";
import { FittedText } from "@/platform/FittedText";
import { c, scale, u } from "@/theme";
import { useSheet } from "../../frame/sheet";

type PrintProps = {
  text: string;
  fontSize: number;
  /** Its box, in the middle of which it stands. */
  width: number;
  height: number;
  style?: StyleProp<TextStyle>;
};

/** What is printed on the cards. */
export function Print({ text, fontSize, width, height, style }: PrintProps) {
  const { look } = useSheet();
  return (
    <View style={[u.centerContent, { height, width }]}>
      <FittedText
        width={width - 2 * scale(1)}
        height={height}
        style={[c.textCenter, { color: look.color1, fontFamily: look.font, fontSize }, style]}
      >
        {text}
      </FittedText>
    </View>
  );
}
