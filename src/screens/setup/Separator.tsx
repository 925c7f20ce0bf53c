/*
 * Draws a themed bar inside an animated container, so that it can appear and vanish together with
 * the inputs around it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { InputsContainerAnimated } from "@/components/fields";
import { useMode } from "@/hooks";
import { colors, sc, sg } from "@/theme";

type SeparatorProps = { otherStyles?: StyleProp<ViewStyle>; animDisabled?: boolean };

/** The rounded bar between the blocks of a form and under the titles of the settings. */
export function Separator({ otherStyles, animDisabled }: SeparatorProps) {
  const theme = colors[useMode()];
  // Colours depend on the mode and can't go into the static sheet. `otherStyles` comes last in the
  // list below and wins: Settings replaces the width of 94% by 100%.
  const color = { backgroundColor: theme.separatorBackground, borderColor: theme.separatorBorder };
  return (
    <InputsContainerAnimated animDisabled={animDisabled}>
      <View style={[styles.bar, color, otherStyles]} />
    </InputsContainerAnimated>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: "center",
    width: "94%",
    height: sc.separator.height,
    borderWidth: sg.borderWidth.xs,
    borderRadius: 50,
  },
});
