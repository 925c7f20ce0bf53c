import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { FittedText } from "@/platform/FittedText";
import { c, u } from "@/theme";

type UprightTextProps = {
  children: string;
  /** The upright box in which the text stands. */
  width: number;
  height: number;
  style?: StyleProp<TextStyle>;
};

/** A text that is read from below, such as the name of a group of rows. */
export function UprightText({ children, width, height, style }: UprightTextProps) {
  return (
    <View style={[u.centerContent, { width, height }]}>
      <View style={[styles.turned, { width: height, height: width }]}>
        <FittedText width={height} height={width} style={[c.textCenter, style]}>
          {children}
        </FittedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  turned: { position: "absolute", justifyContent: "center", transform: [{ rotate: "-90deg" }] },
});
