/*
 * Draws the mascot from the list of shapes, filling the named parts with the theme's colours or
 * with those the caller gives. `HeaderCustom` uses this to set a darker tone for its light bar.
 */
import { type GestureResponderEvent, Pressable, type PressableProps, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { useMode } from "@/hooks";
import { colors, sc, scale, u } from "@/theme";
import { type MascotColor, mascotShapes, mascotViewBox } from "./mascotShapes";

type LogoProps = Omit<PressableProps, "children" | "style" | "onPress"> & {
  /** Each replaces the theme's colour. */
  bodyColor?: string;
  outlineColor?: string;
  darkColor?: string;
  eyesColor?: string;
  pupilsColor?: string;
  onPress?: (event: GestureResponderEvent) => void;
  backgroundDebug?: boolean;
};

/** The mascot: a game piece with open arms. */
export function Logo(props: LogoProps) {
  const { bodyColor, outlineColor, darkColor, eyesColor, pupilsColor, backgroundDebug, ...pressArea } = props;
  const theme = colors[useMode()];
  // The `Record` type makes the compiler ask for a fill here when `MascotColor` gains a name.
  // Pupils have the same default in both modes.
  const fills: Record<MascotColor, string> = {
    body: bodyColor ?? theme.logoBody,
    outline: outlineColor ?? theme.logoOutline,
    dark: darkColor ?? theme.logoDark,
    eyes: eyesColor ?? theme.logoEyes,
    pupils: pupilsColor ?? "#465164",
  };

  // A shape's fill is either a name from `fills` or a colour used as it stands. The path serves as
  // the key, so no two shapes may have the same one. `pressArea` comes after the accessibility
  // defaults, so a caller can override them.
  return (
    <View style={[styles.box, backgroundDebug && u.bgRed]}>
      <Pressable accessible={false} tabIndex={-1} {...pressArea} style={styles.press}>
        <Svg width={size} height={size} viewBox={mascotViewBox}>
          {mascotShapes.map(({ d, fill }) => (
            <Path key={d} d={d} fill={fill in fills ? fills[fill as MascotColor] : fill} />
          ))}
        </Svg>
      </Pressable>
    </View>
  );
}

const { heightContent } = sc.header;
/**
 * Leaves a margin inside the box: a content height of 50 gives a drawing of 44.
 */
const size = 0.88 * heightContent;

const styles = StyleSheet.create({
  box: { width: heightContent, height: heightContent, ...u.centerContent },
  press: { transform: [{ translateY: scale(0.5) }] },
});
