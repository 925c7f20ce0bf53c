import { StyleSheet, type ViewStyle } from "react-native";
import { useMode } from "@/hooks";
import { TransitionView } from "@/platform/TransitionView";
import { colors, sc, u } from "@/theme";

type BackgroundButtonWideProps = {
  /** The pale look of a game that can be chosen. */
  isSelected?: boolean;
  borderColor?: string;
  backgroundColor?: string;
};

/** The rounded ground of a wide button, filling its parent. */
export function BackgroundButtonWide({ isSelected, ...own }: BackgroundButtonWideProps) {
  const theme = colors[useMode()];
  const borderColor = own.borderColor ?? theme.buttonWideShadow;
  const backgroundColor = own.backgroundColor ?? (isSelected ? theme.buttonWideSelected : theme.buttonWide);
  return <TransitionView style={[u.absoluteFill, styles.ground, { borderColor, backgroundColor }]} />;
}

const { borderRadius, borderWidth, durationPressed } = sc.buttonWide;

const styles = StyleSheet.create({
  ground: {
    borderRadius,
    borderWidth,
    // Browsers and devices write the colour's name differently.
    transitionProperty: "all",
    transitionDuration: `${durationPressed}ms`,
  } as ViewStyle,
});
