import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { FittedText } from "@/platform/FittedText";
import { c, u } from "@/theme";

type UprightTextProps = {
  children: string;
  /** The upright box in which the text stands. */
  width: number;
  height: number;
  /** Read from below, or from above. */
  from?: "below" | "above";
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
};

/** A text turned on its side, such as the name of a group of rows. */
export function UprightText({ children, width, height, from = "below", ...props }: UprightTextProps) {
  const rotate = from === "below" ? "-90deg" : "90deg";
  return (
    <View style={[u.centerContent, { width, height }]}>
      <View style={[styles.turned, { width: height, height: width, transform: [{ rotate }] }]}>
        <FittedText
          numberOfLines={props.numberOfLines}
          width={height}
          height={width}
          style={[c.textCenter, props.style]}
        >
          {children}
        </FittedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ turned: { position: "absolute", justifyContent: "center" } });
