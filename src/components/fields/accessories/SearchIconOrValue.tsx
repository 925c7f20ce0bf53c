import { StyleSheet, View } from "react-native";
import Animated, { Easing, ZoomIn, ZoomOut } from "react-native-reanimated";
import { Icon } from "@/components/text";
import { useIsFirstRender } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, scale, twColors } from "@/theme";
import { textStart } from "../fieldStyles";

const color = twColors.yellowCustom[900];
const entering = ZoomIn.duration(150).easing(Easing.linear);
const exiting = ZoomOut.duration(150).easing(Easing.linear);

/** A magnifier, or how many games the search has found. */
export function SearchIconOrValue({ numberOfResults }: { numberOfResults: number }) {
  const isFirstRender = useIsFirstRender();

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
          <Text numberOfLines={1} style={[c.fontMedium, { color, fontSize: fontSizeOf(numberOfResults) }]}>
            ({numberOfResults})
          </Text>
        </Animated.View>
      )}
    </View>
  );
}

/** As large as the count fits between its parentheses. */
const fontSizeOf = (count: number) => scale(Math.min(18, 24 / (0.7 + 0.6 * String(count).length)));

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
