import { type MouseEvent, type PointerEvent, useEffect, useRef, useState } from "react";
import { type GestureResponderEvent, StyleSheet, View, type ViewProps, type ViewStyle } from "react-native";
import type { MultiTouchPressableProps } from "./MultiTouchPressable.types";
import { noContextMenu, pressInProps } from "./press";

const longPressDelay = 500;
/** Whoever draws a finger up or down further than this scrolls or pulls the list. */
const longestSlide = 40;

type Press = {
  isDown?: boolean;
  timer?: ReturnType<typeof setTimeout>;
  /** How far down the finger came, and where the button was then: it may move away under the finger. */
  top?: number;
  box?: DOMRect;
  isLong?: boolean;
  /** Some pens send touches, too, and then no click; others a click alone. */
  isTouch?: boolean;
  /** On release, so that a click after it must not count again. */
  isOver?: boolean;
};

/** A button for players around one device: browsers send no click for a finger while another is down. */
export function MultiTouchPressable(props: MultiTouchPressableProps) {
  const { onPress, onLongPress, onPressOut, style, children, accessibilityLabel } = props;
  const [pressed, setPressed] = useState(false);
  const last = useRef<Press>({});
  useEffect(() => () => clearTimeout(last.current.timer), []);

  const press = (isOver?: boolean) => {
    if (!last.current.isLong) onPress();
    last.current = { isOver };
  };
  const cancel = () => {
    if (!last.current.isDown) return;
    last.current.isDown = false;
    clearTimeout(last.current.timer);
    setPressed(false);
    onPressOut?.();
  };
  const end = ({ pointerType }: PointerEvent) => {
    const { isDown, isTouch } = last.current;
    cancel();
    if (isDown && (pointerType === "touch" || isTouch)) press(true);
  };
  const begin = (event: PointerEvent) => {
    if (event.button !== 0) return;
    // Two fingers drumming on one button: the next is down before the last is up.
    end(event);
    setPressed(true);
    const startLongPress = () => {
      last.current.isLong = true;
      onLongPress?.();
    };
    const timer = setTimeout(startLongPress, longPressDelay);
    const box = event.currentTarget.getBoundingClientRect();
    last.current = { isDown: true, timer, top: event.clientY, box };
  };
  // A finger belongs to the button on which it began, wherever it goes.
  const follow = ({ clientX, clientY }: PointerEvent) => {
    if (!last.current.isDown) return;
    const { left, right, top, bottom } = last.current.box!;
    const isOutside = clientX < left || clientX > right || clientY < top || clientY > bottom;
    if (isOutside || Math.abs(clientY - last.current.top!) > longestSlide) cancel();
  };
  // Keys and screen readers may follow a touch; their clicks, unlike a finger's or a pen's, have no number.
  const click = ({ detail }: MouseEvent) => {
    if (!last.current.isOver || detail === 0) press();
  };

  const handlers = {
    ...pressInProps,
    ...noContextMenu,
    onTouchStart: (event: GestureResponderEvent) => {
      last.current.isTouch = true;
      pressInProps.onTouchStart?.(event);
    },
    onPointerDown: begin,
    onPointerMove: follow,
    onPointerLeave: cancel,
    onPointerCancel: cancel,
    onPointerUp: end,
    onClick: click,
  } as unknown as ViewProps;
  return (
    <View
      {...handlers}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      style={[styles.button, style]}
    >
      {typeof children === "function" ? children({ pressed }) : children}
    </View>
  );
}

const styles = StyleSheet.create({
  /** A tap may slide sideways; browsers would take that for scrolling, where nothing scrolls. */
  button: { cursor: "pointer", touchAction: "pan-y" } as ViewStyle,
});
