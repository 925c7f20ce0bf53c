import { type PointerEvent, useEffect, useRef, useState } from "react";
import { StyleSheet, View, type ViewProps, type ViewStyle } from "react-native";
import type { MultiTouchPressableProps } from "./MultiTouchPressable.types";
import { noContextMenu, pressInProps } from "./press";

const longPressDelay = 500;

/** A button for players around one device: browsers send no click for a finger while another is down. */
export function MultiTouchPressable(props: MultiTouchPressableProps) {
  const { onPress, onLongPress, onPressOut, style, children, accessibilityLabel } = props;
  const [pressed, setPressed] = useState(false);
  const last = useRef<{ timer?: ReturnType<typeof setTimeout>; isLong?: boolean }>({});
  useEffect(() => () => clearTimeout(last.current.timer), []);

  const press = () => {
    if (!last.current.isLong) onPress();
    last.current = {};
  };
  const cancel = () => {
    if (!pressed) return;
    clearTimeout(last.current.timer);
    setPressed(false);
    onPressOut?.();
  };
  const end = ({ pointerType }: PointerEvent) => {
    cancel();
    // The mouse, a pen, keys and screen readers send a click.
    if (pressed && pointerType === "touch") press();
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
    last.current = { timer: setTimeout(startLongPress, longPressDelay) };
  };
  // A finger belongs to the button on which it began, wherever it goes.
  const follow = ({ currentTarget, clientX, clientY }: PointerEvent) => {
    if (!pressed) return;
    const { left, right, top, bottom } = currentTarget.getBoundingClientRect();
    if (clientX < left || clientX > right || clientY < top || clientY > bottom) cancel();
  };

  const handlers = {
    ...pressInProps,
    ...noContextMenu,
    onPointerDown: begin,
    onPointerMove: follow,
    onPointerLeave: cancel,
    onPointerCancel: cancel,
    onPointerUp: end,
    onClick: press,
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
  button: { cursor: "pointer", touchAction: "manipulation" } as ViewStyle,
});
