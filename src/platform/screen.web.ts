import { useSyncExternalStore } from "react";
import { frameSize, type Size } from "./frame";
import { isTextFieldFocused } from "./textField.web";

export * from "./pixels";
export type { Size };

/** Whether a finger is what most presses come from. */
export const hasTouch = window.matchMedia("(pointer: coarse)").matches;
const listeners = new Set<() => void>();
let isPortraitLocked = false;
let browserWindow: Size = { width: window.innerWidth, height: window.innerHeight };
let frame = frameSize(browserWindow, { hasTouch, isPortraitLocked });

function update() {
  const next = frameSize(browserWindow, { hasTouch, isPortraitLocked });
  if (next.width === frame.width && next.height === frame.height) return;
  frame = next;
  for (const listener of listeners) listener();
}

window.addEventListener("resize", () => {
  const { innerWidth: width, innerHeight: height } = window;
  // Some phones' browsers shorten the window while the keyboard is open; the screen has not changed then.
  const isKeyboard =
    hasTouch && isTextFieldFocused() && width === browserWindow.width && height < browserWindow.height;
  if (isKeyboard) return;
  browserWindow = { width, height };
  update();
});

/** The window's height with the keyboard closed. */
export const windowHeight = () => browserWindow.height;

export function setPortraitLocked(isLocked: boolean) {
  isPortraitLocked = isLocked;
  update();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** The part of the window that the application fills. */
export const screenSize = (): Size => frame;

export const useScreenSize = () => useSyncExternalStore(subscribe, screenSize);
