import { useEffect } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import Animated, {
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useMode } from "@/hooks";
import { colors, sc } from "@/theme";

type ShadowProps = {
  /** The theme's shadow colour when left out. */
  color?: string;
  borderRadius?: number;
  /** How far it shows to the right of and below its parent. */
  shadowOffset: number;
};

/** The hard shadow of the parent: drawn first in it, so that the parent's face lies over it. */
export function Shadow(props: ShadowProps & { otherStyles?: StyleProp<ViewStyle> }) {
  const theme = colors[useMode()];
  const { color = theme.shadow, borderRadius, shadowOffset, otherStyles } = props;
  return <View style={[shifted(shadowOffset), { backgroundColor: color, borderRadius }, otherStyles]} />;
}

/** A form field's shadow, red while the field holds something invalid. */
export function ShadowAnimated(props: ShadowProps & { isWrong: boolean }) {
  const theme = colors[useMode()];
  const { color = theme.shadow, borderRadius, shadowOffset, isWrong } = props;
  const progress = useSharedValue(isWrong ? 1 : 0);

  useEffect(() => {
    progress.set(withTiming(isWrong ? 1 : 0, { duration: sc.errorMessage.duration }));
  }, [isWrong, progress]);

  const red = theme.textRed;
  const animatedStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.value, [0, 1], [color, red]),
  }));
  return <Animated.View style={[shifted(shadowOffset), { borderRadius }, animatedStyle]} />;
}

/** By its edges: a browser sorts transformed views into layers anew after each press, and cards have many. */
const shifted = (offset: number): ViewStyle => ({
  position: "absolute",
  top: offset,
  left: offset,
  right: -offset,
  bottom: -offset,
});
