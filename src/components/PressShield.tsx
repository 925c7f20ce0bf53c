import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from "react-native";
import { pressInProps } from "@/platform/press";

/** Lies over buttons for a moment and takes their presses, even one that ends when it has gone. */
export const PressShield = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <View {...(pressInProps as ViewProps)} style={[styles.shield, style]} />
);

const styles = StyleSheet.create({
  // Android lets presses through what has no colour at all.
  shield: { position: "absolute", backgroundColor: "#00000001" },
});
