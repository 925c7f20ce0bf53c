/*
 * Works out the on-screen keyboard's height from how far the visual viewport has shrunk, and tells
 * listeners and hooks only when the rounded value changes.
 */
import { useSyncExternalStore } from "react";
import { windowHeight } from "./screen.web";
import { isTextFieldFocused } from "./textField.web";

/** The browser's own bars take less. */
const smallestKeyboard = 120;
const viewport = window.visualViewport;
const listeners = new Set<() => void>();
let height = 0;

function update() {
  if (!viewport) return;
  // Multiplying by the scale undoes pinch zoom: in a window of 800, a viewport of 500 at scale 1
  // or 250 at scale 2 both leave 300 covered.
  const covered = windowHeight() - viewport.height * viewport.scale;
  const next = isTextFieldFocused() && covered > smallestKeyboard ? Math.round(covered) : 0;
  if (next === height) return;
  height = next;
  for (const listener of listeners) listener();
}

viewport?.addEventListener("resize", update);
// The timeout lets the next field take the focus first, so that moving between fields doesn't
// count as hiding the keyboard.
document.addEventListener("focusout", () => setTimeout(update));

export function onKeyboardHeightChange(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** How much of the window's bottom the on-screen keyboard covers; 0 while it is hidden. */
export const keyboardHeight = () => height;

export const useKeyboardHeight = () => useSyncExternalStore(onKeyboardHeightChange, keyboardHeight);
