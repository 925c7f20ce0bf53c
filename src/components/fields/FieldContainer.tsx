/*
 * Frames a field with a border and a shadow, and animates the field as it comes, moves and goes.
 * FieldContainer picks the colours from the error, focus and disabled states, then wraps its frame
 * in InputsContainerAnimated. That wrapper also works by itself around other rows of a form.
 */
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { ShadowAnimated } from "@/components/text";
import { useMode } from "@/hooks";
import { colors, sc, scale, sf, sg } from "@/theme";

type FieldContainerProps = {
  children: ReactNode;
  /** The form refuses what the field holds. */
  isWrong?: boolean;
  isFocused?: boolean;
  disabled?: boolean;
  /**
   * Colours both border and shadow; without it the theme's colour is used.
   */
  color?: string;
  animDisabled?: boolean;
  otherStyle?: StyleProp<ViewStyle>;
};

const { borderRadius, borderWidth, height, shadowOffset } = sc.buttonWide;
/**
 * The border changes over the same duration as the error message fades, though without the delay
 * that the message adds.
 */
const { duration } = sc.errorMessage;

/** The frame of one field, standing on its shadow. */
export function FieldContainer(props: FieldContainerProps) {
  const { isWrong = false, isFocused, disabled, animDisabled } = props;
  const theme = colors[useMode()];
  const color = props.color ?? theme.shadowFieldContainer;
  // An error outranks the caller's colour on the border. The shadow still receives the plain
  // colour and learns of the error through isWrong.
  const borderColor = isWrong ? theme.textRed : color;
  const border = useAnimatedStyle(() => ({
    borderColor: withTiming(borderColor, { duration }),
  }));
  // The background for a field out of focus; focus replaces it, even the disabled one.
  const background = disabled ? theme.buttonDisabled : theme.inputBackground;

  return (
    <InputsContainerAnimated animDisabled={animDisabled}>
      <View style={styles.place}>
        <ShadowAnimated
          borderRadius={borderRadius}
          shadowOffset={shadowOffset}
          color={color}
          isWrong={isWrong}
        />
        <Animated.View style={[styles.border, border]}>
          <View
            style={[
              styles.content,
              { backgroundColor: isFocused ? theme.inputBackgroundFocused : background },
              props.otherStyle,
            ]}
          >
            {props.children}
          </View>
        </Animated.View>
      </View>
    </InputsContainerAnimated>
  );
}

type InputsContainerAnimatedProps = {
  children: ReactNode;
  /**
   * Leaves out the gap that otherwise separates the children.
   */
  withoutRowGap?: boolean;
  /** For what is there from the start: it stands still while the screen opens. */
  animDisabled?: boolean;
  otherStyle?: StyleProp<ViewStyle>;
};

/** Rows of a form that fade in, move to their place and fade out. */
export function InputsContainerAnimated(props: InputsContainerAnimatedProps) {
  // animDisabled stops the entrance alone; leaving and moving are still animated.
  return (
    <Animated.View
      entering={props.animDisabled ? undefined : sf.entering}
      exiting={sf.exiting}
      layout={sf.gamesScreen.layoutAnimation}
      style={[!props.withoutRowGap && styles.rows, props.otherStyle]}
    >
      {props.children}
    </Animated.View>
  );
}

/**
 * The margins keep room for the shadow, so a field takes up height plus shadowOffset. The content
 * has a smaller radius than the border because it lies inside it.
 */
const styles = StyleSheet.create({
  place: { height, marginRight: shadowOffset, marginBottom: shadowOffset },
  border: { flex: 1, borderWidth, borderRadius },
  content: { flex: 1, flexDirection: "row", borderRadius: borderRadius - scale(2) },
  rows: { rowGap: sg.rowGapScrollView },
});
