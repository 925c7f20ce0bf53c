import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { colors, scale } from "@/theme";
import { captionInset, fieldStyles } from "../fieldStyles";

type ArtificialPlaceholderProps = {
  placeholder: string;
  disabled?: boolean;
  blueGameName?: boolean;
  otherStyles?: StyleProp<ViewStyle>;
};

/** The value that an empty field keeps, cut with an ellipsis as the system's placeholders aren't. */
export function ArtificialPlaceholder(props: ArtificialPlaceholderProps) {
  const theme = colors[useMode()];
  let color = props.blueGameName ? theme.textBlue : theme.inputPlaceholder;
  if (props.disabled) color = theme.textDisabled;

  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      pointerEvents="none"
      style={[styles.place, props.otherStyles]}
    >
      <Text numberOfLines={1} style={[fieldStyles.text, { color }]}>
        {props.placeholder}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  place: {
    ...StyleSheet.absoluteFill,
    justifyContent: "center",
    transform: [{ translateX: captionInset }, { translateY: scale(-1) }],
  },
});
