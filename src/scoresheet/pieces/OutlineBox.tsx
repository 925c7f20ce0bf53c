import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

type OutlineBoxProps = {
  /** Of its line. */
  color?: string;
  thickness?: number;
  /** The side without a line, where the sheet goes on. */
  open?: "Top" | "Right" | "Bottom" | "Left";
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A frame around a part of the sheet. */
export const OutlineBox = ({ color, thickness = 0, open, style, children }: OutlineBoxProps) => (
  <View
    style={[{ borderColor: color, borderWidth: thickness }, open && { [`border${open}Width`]: 0 }, style]}
  >
    {children}
  </View>
);
