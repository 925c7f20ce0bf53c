import type { ReactNode } from "react";
import { Keyboard } from "react-native";
import {
  KeyboardAwareScrollView as AwareScrollView,
  KeyboardController,
  KeyboardEvents,
  KeyboardToolbar,
  useReanimatedKeyboardAnimation,
} from "react-native-keyboard-controller";
import type { KeyboardAwareScrollViewProps, KeyboardToolbarProps } from "./keyboard.types";

export { KeyboardProvider } from "react-native-keyboard-controller";
export type { KeyboardAwareScrollViewProps, KeyboardToolbarProps };

/** A scroll view that keeps the focused field in sight above the keyboard; it takes animated styles. */
export const KeyboardAwareScrollView = AwareScrollView as (props: KeyboardAwareScrollViewProps) => ReactNode;

export function onKeyboardChange(listener: (shown: boolean) => void) {
  let isShown = KeyboardController.isVisible();
  const tell = (shown: boolean) => () => {
    // A tablet with a keyboard of its own may hide what it never showed.
    if (shown !== isShown) listener(shown);
    isShown = shown;
  };
  const subscriptions = [
    KeyboardEvents.addListener("keyboardDidShow", tell(true)),
    KeyboardEvents.addListener("keyboardDidHide", tell(false)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

/** Also takes the focus from a field whose keyboard was closed with the back button. */
export const dismissKeyboard = () => Keyboard.dismiss();

/** From 0 while the keyboard is hidden to 1 while it is shown. */
export const useKeyboardProgress = () => useReanimatedKeyboardAnimation().progress;

/** It covers as much of the screen above the keyboard. */
export const keyboardBarHeight = 42;

/** The bar on top of the keyboard. */
export function PlatformKeyboardToolbar(props: KeyboardToolbarProps) {
  const theme = { ...props.colors, ripple: props.colors.disabled };
  return (
    <KeyboardToolbar
      theme={{ light: theme, dark: theme }}
      opacity="f5"
      doneText={props.doneText}
      content={props.content}
      showArrows={props.showArrows}
      offset={{ opened: props.bottomOffset ?? 0 }}
      onDoneCallback={props.onDone}
    />
  );
}
