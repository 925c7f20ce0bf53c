/*
 * Fills the platform's keyboard toolbar with colours and texts and, when both contentText and
 * onContentPress are given, with a launch button. That button keeps its own pressed state: a press
 * fades the rocket into a spinner, and the action follows after the same time. The closing of the
 * keyboard puts the state back, and leaving the screen closes the keyboard.
 */
import { useFocusEffect } from "expo-router";
import { useEffect } from "react";
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { Icon } from "@/components/text";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useDimensions, useMode } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { dismissKeyboard, onKeyboardChange, PlatformKeyboardToolbar } from "@/platform/keyboard";
import { Text } from "@/platform/Text";
import { c, colors, sc } from "@/theme";

/**
 * Both the length of the fade and the wait before the launch, so the two stay in step.
 */
const { durationPressed } = sc.buttonWide;

type KeyboardToolbarCustomProps = {
  /** A score sheet's own colours in light mode. */
  lightBackground?: string;
  lightDisabled?: string;
  lightPrimary?: string;
  /** The launch button's text and action, which the keyboard hides. */
  contentText?: string;
  onContentPress?: () => void;
  /** There is no other field to go to. */
  isSearchInput?: boolean;
};

/** Rides on the keyboard: to the other fields, away with the keyboard, or straight into the game. */
export function KeyboardToolbarCustom(props: KeyboardToolbarCustomProps) {
  const { contentText, onContentPress, isSearchInput = false } = props;
  const mode = useMode();
  const { heightTabBar, heightNavBar } = useDimensions();
  // In dark mode own is empty, so each of the light colours is undefined and the theme's colour
  // takes its place.
  const own = mode === "light" ? props : {};
  const theme = colors[mode];
  const primary = own.lightPrimary ?? theme.keyboardToolbarPrimary;
  // Serves as the visible text and as the spoken name of the same button, so the two can't differ.
  const close = t("KeyboardToolbarCustom.CloseKeyboard");

  useFocusEffect(dismissWhenLeft);

  return (
    <PlatformKeyboardToolbar
      colors={{
        background: own.lightBackground ?? theme.keyboardToolbarBackground,
        disabled: own.lightDisabled ?? theme.keyboardToolbarDisabled,
        primary,
      }}
      doneText={<Text style={[styles.done, { color: primary }]}>{close}</Text>}
      buttonNames={{ back: t("a11y.SwapButtons.up"), on: t("a11y.SwapButtons.down"), done: close }}
      content={
        contentText && onContentPress ? (
          <Content contentText={contentText} onContentPress={onContentPress} />
        ) : undefined
      }
      showArrows={!isSearchInput}
      bottomOffset={heightTabBar + heightNavBar}
      onDone={handleHaptics}
    />
  );
}

/**
 * Does nothing on focus and hands back dismissKeyboard as the cleanup, which useFocusEffect runs
 * when the screen loses focus or unmounts. It stands outside the component to remain the same
 * function: a new one at each render would run the cleanup each time and close the keyboard while
 * the user types.
 */
const dismissWhenLeft = () => dismissKeyboard;

/** The launch, with a spinner until the screen is left. */
type ContentProps = { contentText: string; onContentPress: () => void };

function Content({ contentText, onContentPress }: ContentProps) {
  const color = colors[useMode()].keyboardToolbarPrimary;
  const isPressed = useSharedValue(false);
  // The two opacities below add up to 1: at a progress of 0.25 the rocket is at 0.75 and the
  // spinner at 0.25.
  const progress = useDerivedValue(() => withTiming(isPressed.get() ? 1 : 0, { duration: durationPressed }));
  const rocket = useAnimatedStyle(() => ({ opacity: 1 - progress.get() }));
  const spinner = useAnimatedStyle(() => ({ opacity: progress.get() }));

  // The keyboard closes with every launch; if the form was refused, the rocket is there again.
  useEffect(() => onKeyboardChange((isShown) => !isShown && isPressed.set(false)), [isPressed]);

  // isPressed is set first, so the fade starts with the press. The action waits for
  // durationPressed, which gives the spinner time to appear before the launch begins its work.
  const launch = () => {
    isPressed.set(true);
    handleHaptics();
    setTimeout(onContentPress, durationPressed);
  };

  return (
    <View style={styles.content}>
      <Pressable
        onPress={launch}
        accessibilityRole="button"
        accessibilityLabel={contentText}
        style={styles.launch}
      >
        <FittedText style={[styles.text, { color }]}>{contentText}</FittedText>
        <View style={styles.icon}>
          <Animated.View style={[styles.layer, styles.rocket, rocket]}>
            <Icon name="rocket-launch" size={18} color={color} />
          </Animated.View>
          <Animated.View style={[styles.layer, spinner]}>
            <ActivityIndicator size="small" color={color} style={styles.spinner} />
          </Animated.View>
        </View>
      </Pressable>
    </View>
  );
}

// Points as they stand: the system's bar doesn't grow with the screen either.
const styles = StyleSheet.create({
  done: { ...c.fontSemibold, fontSize: 15 },
  content: { flex: 1, alignItems: "center" },
  launch: {
    height: "100%",
    flexDirection: "row",
    alignItems: "center",
    columnGap: 4,
    paddingVertical: 3,
    paddingLeft: 8,
    paddingRight: 6,
  },
  text: { ...c.fontSemibold, fontSize: 18, flexShrink: 1 },
  icon: { width: 20, height: 20, alignItems: "center", justifyContent: "center" },
  layer: { position: "absolute" },
  rocket: { transform: [{ translateY: 0.5 }] },
  spinner: { transform: [{ scale: 0.8 }] },
});
