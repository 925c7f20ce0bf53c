/*
 * Fills one narrow slot at the start of the search field with either an icon or a number. The
 * value -1 means that there is no count to show and brings the magnifier, while 0 is a real result
 * and shows "(0)". The two have different keys and lie on top of each other, so one can zoom out
 * while the other zooms in.
 */
import { StyleSheet, View } from "react-native";
import Animated, { Easing, ZoomIn, ZoomOut } from "react-native-reanimated";
import { Icon } from "@/components/text";
import { useIsFirstRender } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c, scale, twColors } from "@/theme";
import { textStart } from "../fieldStyles";

const color = twColors.yellowCustom[900];
const entering = ZoomIn.duration(150).easing(Easing.linear);
const exiting = ZoomOut.duration(150).easing(Easing.linear);

/** A magnifier, or how many games the search has found. */
export function SearchIconOrValue({ numberOfResults }: { numberOfResults: number }) {
  // A magnifier that is there from the start appears at once; one that replaces a count zooms in.
  const isFirstRender = useIsFirstRender();
  const count = `(${numberOfResults})`;

  return (
    <View style={styles.slot}>
      {numberOfResults === -1 ? (
        <Animated.View
          key="magnifier"
          entering={isFirstRender ? undefined : entering}
          exiting={exiting}
          style={styles.content}
        >
          <Icon name="search" size={scale(24)} color={color} />
        </Animated.View>
      ) : (
        <Animated.View key="count" entering={entering} exiting={exiting} style={styles.content}>
          <FittedText style={[c.fontMedium, c.textXl, { color }]}>{count}</FittedText>
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: {
    width: scale(24),
    height: "100%",
    marginLeft: textStart,
    transform: [{ translateX: scale(-3) }],
  },
  content: {
    position: "absolute",
    width: "100%",
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
  },
});
