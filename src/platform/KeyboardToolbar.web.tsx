/*
 * Places a bar directly above the on-screen keyboard, with arrows between the text fields, content
 * of the caller's and a button that closes the keyboard. The fields are looked up in the page
 * afresh each time, not registered, so the arrows follow what is on the screen. The keyboard's
 * height decides whether the bar exists and where it stands.
 */
import { useEffect, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Svg, { Path } from "react-native-svg";
import type { KeyboardToolbarProps } from "./keyboard.types";
import { useKeyboardHeight } from "./keyboardHeight.web";
import { windowHeight } from "./screen.web";

/**
 * Also the side of the square arrow buttons, and part of the sum that places the bar.
 */
export const barHeight = 42;
const fieldSelector = "input:not([disabled], [type=checkbox], [type=file]), textarea:not([disabled])";

/** The text fields on the screen in front, in reading order. */
function visibleFields() {
  const fields = [...document.querySelectorAll<HTMLElement>(fieldSelector)];
  // The offsetParent is null for a field inside anything with display none, which drops the fields
  // of hidden screens.
  return fields.filter((field) => field.offsetParent !== null);
}

function fieldBeside(step: 1 | -1) {
  const fields = visibleFields();
  const index = fields.indexOf(document.activeElement as HTMLElement);
  // Without the check, a focus outside the fields gives index -1, and a step of 1 would land on
  // the first field. Beyond either end the lookup yields undefined, which turns that arrow off.
  return index < 0 ? undefined : fields[index + step];
}

/** The bar on top of the on-screen keyboard. */
export function PlatformKeyboardToolbar(props: KeyboardToolbarProps) {
  const { colors, buttonNames, showArrows = true } = props;
  const keyboardHeight = useKeyboardHeight();
  const [canMove, setCanMove] = useState({ back: false, on: false });
  const isShown = keyboardHeight > 0;

  useEffect(() => {
    if (!isShown) return;
    const read = () => setCanMove({ back: fieldBeside(-1) !== undefined, on: fieldBeside(1) !== undefined });
    read();
    // Unlike focus, focusin bubbles, so one listener on the document hears of each field.
    document.addEventListener("focusin", read);
    return () => document.removeEventListener("focusin", read);
  }, [isShown]);

  // Has to stay below the hooks, which React expects in the same order in every render.
  if (!isShown) return null;

  const arrow = (step: 1 | -1, isEnabled: boolean, path: string) => (
    <Pressable
      disabled={!isEnabled}
      onPress={() => fieldBeside(step)?.focus()}
      accessibilityRole="button"
      accessibilityLabel={step < 0 ? buttonNames.back : buttonNames.on}
      style={[styles.arrow, !isEnabled && styles.off]}
    >
      <Svg width={22} height={22} viewBox="0 0 24 24">
        <Path
          d={path}
          fill="none"
          stroke={isEnabled ? colors.primary : colors.disabled}
          strokeWidth={2.4}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </Pressable>
  );

  // The caller's action comes first, while the field still has the focus; the blur then closes the
  // keyboard.
  const closeKeyboard = () => {
    props.onDone?.();
    (document.activeElement as HTMLElement | null)?.blur();
  };

  // With a window 800 high and a keyboard of 300, the top is 800 - 300 - 42 = 458. The background
  // must be a six-digit hex colour, because f5 is appended as its opacity.
  return (
    <View
      // A press on the bar must not take the focus, or the keyboard closes before the press counts.
      {...{ onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() }}
      style={[
        styles.bar,
        { backgroundColor: `${colors.background}f5`, top: windowHeight() - keyboardHeight - barHeight },
      ]}
    >
      {showArrows && arrow(-1, canMove.back, "M5 15l7-7 7 7")}
      {showArrows && arrow(1, canMove.on, "M5 9l7 7 7-7")}
      <View style={styles.content}>{props.content}</View>
      <Pressable
        onPress={closeKeyboard}
        accessibilityRole="button"
        accessibilityLabel={buttonNames.done}
        style={styles.done}
      >
        {props.doneText}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: "fixed" as "absolute",
    left: 0,
    right: 0,
    height: barHeight,
    flexDirection: "row",
    alignItems: "center",
    zIndex: 1000,
  },
  arrow: { width: barHeight, height: barHeight, alignItems: "center", justifyContent: "center" },
  // A press on a disabled button takes the focus; let through, it is one on the bar.
  off: { pointerEvents: "none" },
  content: { flex: 1, height: barHeight },
  done: { height: barHeight, justifyContent: "center", paddingHorizontal: 14 },
});
