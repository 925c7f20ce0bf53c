import type { GestureResponderEvent, PressableProps, ViewProps } from "react-native";

type DomEvent = { target: EventTarget; preventDefault(): void };

/** For controls beside text fields: a press on one leaves the keyboard open and the focus where it is. */
export const keepFocus = {
  onMouseDown: (event: DomEvent) => {
    if (!isInput(event.target)) event.preventDefault();
  },
} as unknown as PressableProps;

/** For controls that act when the finger touches them: at once, with the focus left where it is. */
export const pressInProps = {
  ...keepFocus,
  delayPressIn: 0,
  onTouchStart: (event: DomEvent) => {
    // On the very target, which may be gone from the page before the finger is lifted.
    if (!isInput(event.target)) event.target.addEventListener("touchend", endWithoutClick, { once: true });
  },
} as unknown as PressableProps;

const isInput = (target: EventTarget) => target instanceof HTMLInputElement;

/** Browsers send a click after each touch, to whatever lies there by then: it would press that too. */
function endWithoutClick(touchEnd: Event) {
  if (!touchEnd.cancelable) return;
  touchEnd.preventDefault();
  // React Native for the web waits for the end of that click, and would take the next real one for it.
  setTimeout(() => document.dispatchEvent(new MouseEvent("mouseup")));
}

/** For a long press that brings something else under the finger: lifting it presses nothing there. */
export function endLongPressWithoutClick({ nativeEvent, target }: GestureResponderEvent) {
  if ((nativeEvent as unknown as Event).type !== "touchstart") return;
  const ended = new AbortController();
  const end = (event: Event) => {
    ended.abort();
    endWithoutClick(event);
  };
  for (const type of ["touchend", "touchcancel"]) {
    (target as unknown as EventTarget).addEventListener(type, end, { signal: ended.signal });
  }
}

/** For controls that show at once that they are touched, and act on release. */
export const pressWithoutDelay = { delayPressIn: 0 } as unknown as PressableProps;

/** For controls with a long press: browsers would open a menu. */
export const noContextMenu = {
  onContextMenu: (event: DomEvent) => event.preventDefault(),
} as unknown as PressableProps;

/**
 * For a card that turns over under a long press: released on its other side, the mouse sends a click to
 * whatever lies around both.
 */
export const noPressOutside: ViewProps = { onClick: (event: Event) => event.stopPropagation() } as ViewProps;

/** Goes into the style of what is held long: browsers would select its text. */
export const noTextSelection = { userSelect: "none", WebkitTouchCallout: "none" } as const;
