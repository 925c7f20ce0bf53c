/*
 * Draws a pressable face above a shadow of the same shape and moves the face onto that shadow
 * while a finger is down. A press runs the caller's action and then the haptics, unless these are
 * turned off. Buttons in a bar pass their position, which decides the squared corners, the shared
 * borders and the gap on the right.
 */
import type { ReactElement } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { Shadow } from "@/components/text";
import { handleHaptics } from "@/core/device";
import { useMode } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { c, colors, sc, scale, u } from "@/theme";

/**
 * The shadow's offset serves three times: as the size of the shadow, as the distance the face
 * sinks and as the padding that keeps room for both.
 */
const { height, borderRadius, borderWidth, shadowOffset, durationPressed, fontFamily, fontSize } =
  sc.buttonWide;

type ButtonMenuProps = {
  title?: string;
  /** Drawn in place of the title. */
  icon?: ReactElement;
  /**
   * Falls back to the title, so a button with only an icon needs one of its own to be announced.
   */
  accessibilityLabel?: string;
  onPress: () => void;
  /**
   * For actions that give their own vibration or sound, which the press feedback would blur.
   */
  disableHaptic?: boolean;
  /** The button's part in a bar of several. */
  joint?: "first" | "middle" | "last";
  /**
   * Applied last, so it can override the container's flex and padding.
   */
  otherStylesContainer?: StyleProp<ViewStyle>;
};

/** A wide button that sinks onto its shadow while pressed. */
export function ButtonMenu({ title, icon, accessibilityLabel = title, joint, ...props }: ButtonMenuProps) {
  const corners = joint && corneredBy[joint];
  const theme = colors[useMode()];
  // A shared value lets the press animate without rendering the component again.
  const isPressed = useSharedValue(false);
  const sinking = useAnimatedStyle(() => {
    // The same shift goes to both axes, so the face travels diagonally and ends exactly over its
    // shadow; on release it returns to 0.
    const shift = withTiming(isPressed.value ? shadowOffset : 0, { duration: durationPressed });
    return { transform: [{ translateX: shift }, { translateY: shift }] };
  });

  // The action comes first, so an error thrown in it also leaves out the haptics.
  const press = () => {
    props.onPress();
    if (!props.disableHaptic) handleHaptics();
  };

  // The title is hidden from screen readers because the Pressable around it already carries the
  // label. Face and shadow get the same corners, or the shadow would show behind a squared edge.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPressIn={() => isPressed.set(true)}
      onPressOut={() => isPressed.set(false)}
      onPress={press}
      style={[styles.container, joint && joint !== "last" && styles.notLast, props.otherStylesContainer]}
    >
      <View>
        <Shadow
          color={theme.buttonWideShadow}
          borderRadius={borderRadius}
          shadowOffset={shadowOffset}
          otherStyles={corners}
        />
        <Animated.View
          style={[
            styles.face,
            { backgroundColor: theme.buttonWide, borderColor: theme.buttonWideShadow },
            corners,
            sinking,
          ]}
        >
          {icon ?? (
            <FittedText aria-hidden style={[styles.title, { color: theme.textBlack }]}>
              {title}
            </FittedText>
          )}
        </Animated.View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, paddingRight: shadowOffset, paddingBottom: shadowOffset },
  notLast: { paddingRight: 0 },
  face: { ...u.centerContent, height, borderRadius, borderWidth, paddingHorizontal: scale(6) },
  title: { ...c.textCenter, fontFamily: fontFamily.title, fontSize: fontSize.title },
});

const squareLeft: ViewStyle = { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 };
/**
 * The right border goes as well, so the left border of the next button is the only line between
 * the two.
 */
const squareRight: ViewStyle = { borderTopRightRadius: 0, borderBottomRightRadius: 0, borderRightWidth: 0 };

/** Buttons side by side share one line and one shadow. */
const corneredBy = { first: squareRight, middle: [squareLeft, squareRight], last: squareLeft };
