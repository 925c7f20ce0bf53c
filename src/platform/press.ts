import type { GestureResponderEvent, PressableProps, ViewProps } from "react-native";

/** For controls that act when the finger touches them. */
export const pressInProps: PressableProps = {};

/** For controls that show at once that they are touched, and act on release. */
export const pressWithoutDelay: PressableProps = {};

/** For controls beside text fields: a press on one leaves the keyboard open and the focus where it is. */
export const keepFocus: PressableProps = {};

/** For a long press that brings something else under the finger: browsers would press that on release. */
export const endLongPressWithoutClick: (event: GestureResponderEvent) => void = () => {};

/** For controls with a long press: browsers would open a menu. */
export const noContextMenu: PressableProps = {};

/** For a card that turns over under a long press: browsers would press what lies around it. */
export const noPressOutside: ViewProps = {};

/** Goes into the style of what is held long: browsers would select its text. */
export const noTextSelection = {};
