import { useState } from "react";

/** Whether a field's input has the focus, with what that input needs to tell it. */
export function useFocus() {
  const [isFocused, setIsFocused] = useState(false);
  return { isFocused, onFocus: () => setIsFocused(true), onBlur: () => setIsFocused(false) };
}
