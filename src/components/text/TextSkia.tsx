/*
 * Draws a single line of text inside a pressable box whose height decides all the letter measures.
 * The height and the language go through letterSizes, the resulting font size and colours through
 * useSkiaPara, and the paragraph it returns is spread into the props of OutlinedText. Without the
 * pressed effect one OutlinedText draws face and shadow together. With it, SinkingText draws them
 * as two layers, so that the face can move while the shadow stays.
 */
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { language } from "@/core/language";
import { useMode, useSkiaPara } from "@/hooks";
import { OutlinedText, type OutlinedTextProps } from "@/platform/OutlinedText";
import { colors, sc, shadowTranslate, twColors } from "@/theme";
import { letterSizes } from "./letterSizes";

type TextSkiaProps = Omit<PressableProps, "style" | "children"> & {
  text: string;
  /** Of the box; the size of the letters follows it. */
  height: number;
  widthContainer: number;
  textAlign?: "left" | "right" | "center";
  ellipsis?: string;
  /** The smallest share of its size to which a long text shrinks before it is cut. */
  minimumFontScale?: number;
  color?: string;
  colorOutline?: string;
  colorShadow?: string;
  outline?: boolean;
  shadow?: boolean;
  /** The letters sink onto their shadow while pressed. */
  pressedEffect?: boolean;
  /**
   * Comes last in the box's style, so a transform given here replaces the one that applies
   * shiftDown.
   */
  otherStyle?: StyleProp<ViewStyle>;
};

/** One line of heavy, outlined letters on a hard shadow. */
export function TextSkia(props: TextSkiaProps) {
  const { text, height, widthContainer, textAlign = "left", ellipsis, otherStyle, ...rest } = props;
  const {
    minimumFontScale = 0.9,
    color,
    colorOutline,
    colorShadow,
    outline = true,
    shadow = true,
    pressedEffect,
    ...pressArea
  } = rest;
  const mode = useMode();
  const dark = twColors.neutral[mode === "light" ? 900 : 950];
  // For a height of 50 and a language without an entry in the table: letters of 40, shifted down
  // by 1.2, an outline of 4.8 and a shadow offset of 2.4.
  const { fontSize, shiftDown, outlineWidth, shadowOffset } = letterSizes(height, language);

  const paragraph = useSkiaPara({
    fontSizeRectified: fontSize,
    text,
    color: color ?? colors[mode].textWhite,
    outlineWidth,
    colorOutline: colorOutline ?? dark,
    colorShadow: colorShadow ?? dark,
    textAlign,
    ellipsis,
  });
  // Stands below the hooks, which must run in the same order on each render.
  if (!paragraph) return null;

  // One shadow offset is kept free on both sides: a container of 200 with an offset of 2.4 leaves
  // 195.2 for the letters, which start at 2.4.
  const letters = {
    ...paragraph,
    shadowOffset,
    width: widthContainer - 2 * shadowOffset,
    height,
    minimumFontScale,
    drawOutline: outline,
    drawShadow: shadow,
  };
  return (
    <Pressable
      tabIndex={pressArea.accessibilityRole === "button" ? 0 : -1}
      {...pressArea}
      style={[{ width: widthContainer, height, transform: [{ translateY: shiftDown }] }, otherStyle]}
    >
      {({ pressed }) => (
        <View style={[styles.letters, { left: shadowOffset }]}>
          {pressedEffect ? <SinkingText {...letters} isPressed={pressed} /> : <OutlinedText {...letters} />}
        </View>
      )}
    </Pressable>
  );
}

const duration = sc.buttonContainer.animation;

function SinkingText({ isPressed, ...letters }: OutlinedTextProps & { isPressed: boolean }) {
  const { colorShadow = letters.color, shadowOffset = 0 } = letters;
  const shift = isPressed ? shadowOffset : 0;
  const sinking = useAnimatedStyle(() => {
    const offset = withTiming(shift, { duration });
    return { transform: [{ translateX: offset }, { translateY: offset }] };
  });
  // The shadow layer comes first and so lies underneath. Its outline takes the shadow's colour
  // too, or the dark shape would be thinner than the outlined face. It is hidden from screen
  // readers because it repeats the text.
  return (
    <>
      {letters.drawShadow && (
        <View aria-hidden style={[styles.letters, shadowTranslate(shadowOffset)]}>
          <OutlinedText {...letters} color={colorShadow} colorOutline={colorShadow} drawShadow={false} />
        </View>
      )}
      <Animated.View style={sinking}>
        <OutlinedText {...letters} drawShadow={false} />
      </Animated.View>
    </>
  );
}

/**
 * Without pointer events the letters let a touch through to the Pressable around them.
 */
const styles = StyleSheet.create({ letters: { position: "absolute", pointerEvents: "none" } });
