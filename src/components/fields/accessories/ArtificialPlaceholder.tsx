/*
 * Shows a text in the place of a field's value without taking part in input. The view covers its
 * parent, lets touches through to what lies under it, and is hidden from screen readers on both
 * platforms. Its colour comes from the same hook as other captions.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { FittedText } from "@/platform/FittedText";
import { scale } from "@/theme";
import { captionInset, fieldStyles } from "../fieldStyles";
import { useTextColor } from "../useTextColor";

type ArtificialPlaceholderProps = {
  placeholder: string;
  disabled?: boolean;
  blueGameName?: boolean;
  otherStyles?: StyleProp<ViewStyle>;
};

/** The value that an empty field keeps, cut with an ellipsis as the system's placeholders aren't. */
export function ArtificialPlaceholder(props: ArtificialPlaceholderProps) {
  // The hook gets the whole props, so the flags that affect the colour must keep their names here.
  const color = useTextColor("inputPlaceholder", props);

  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      pointerEvents="none"
      style={[styles.place, props.otherStyles]}
    >
      <FittedText minimumFontScale={0.6} style={[fieldStyles.text, { color }]}>
        {props.placeholder}
      </FittedText>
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
