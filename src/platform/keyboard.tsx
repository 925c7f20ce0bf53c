import type { ReactNode } from "react";
import { Keyboard } from "react-native";
import {
  KeyboardAwareScrollView as AwareScrollView,
  KeyboardController,
  KeyboardEvents,
  useReanimatedKeyboardAnimation,
} from "react-native-keyboard-controller";
import type { KeyboardAwareScrollViewProps } from "./keyboard.types";

export { KeyboardProvider } from "react-native-keyboard-controller";
export { barHeight as keyboardBarHeight, PlatformKeyboardToolbar } from "./KeyboardToolbar";
export type { KeyboardAwareScrollViewProps, KeyboardToolbarProps } from "./keyboard.types";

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
