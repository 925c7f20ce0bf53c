import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";

export type MultiTouchPressableProps = {
  accessibilityLabel: string;
  onPress: () => void;
  /** With or without it, no press follows a long one. */
  onLongPress?: () => void;
  /** Comes before the press, and also when the finger slips off. */
  onPressOut?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode | ((state: { pressed: boolean }) => ReactNode);
};
