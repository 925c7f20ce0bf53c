import "./keys.web";
import { makeMutable, withTiming } from "react-native-reanimated";
import { keyboardHeight, onKeyboardHeightChange } from "./keyboardHeight.web";
import { isTextFieldFocused } from "./textField.web";

export { Fragment as KeyboardProvider } from "react";
export { KeyboardAwareScrollView } from "./KeyboardAwareScrollView.web";
export { barHeight as keyboardBarHeight, PlatformKeyboardToolbar } from "./KeyboardToolbar.web";
export type { KeyboardAwareScrollViewProps, KeyboardToolbarProps } from "./keyboard.types";

export function onKeyboardChange(listener: (shown: boolean) => void) {
  let wasShown = keyboardHeight() > 0;
  return onKeyboardHeightChange(() => {
    const isShown = keyboardHeight() > 0;
    if (isShown !== wasShown) listener(isShown);
    wasShown = isShown;
  });
}

export function dismissKeyboard() {
  // A button keeps the focus: the keys of those who don't touch the screen go on from there.
  if (isTextFieldFocused()) (document.activeElement as HTMLElement).blur();
}

const progress = makeMutable(0);
onKeyboardChange((isShown) => {
  progress.value = withTiming(isShown ? 1 : 0, { duration: 200 });
});

/** From 0 while the keyboard is hidden to 1 while it is shown. */
export const useKeyboardProgress = () => progress;
