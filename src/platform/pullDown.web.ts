import { useState } from "react";
import type { ScrollViewProps } from "react-native";
import { followMouseDown } from "./mouseDrag.web";
import type { UsePullDown } from "./pullDown.types";

type TouchInList = { currentTarget: Element; touches: ArrayLike<{ clientX: number; clientY: number }> };
type MouseInList = { currentTarget: Element; nativeEvent: PointerEvent };
type WheelInList = { currentTarget: Element; deltaY: number };

/** How far a finger, as well as the mouse, or the wheel must go. */
const pullDistance = { finger: 80, wheel: 150 };
/** Turns of the wheel this close together, in milliseconds, are one gesture. */
const wheelPause = 300;

/** Browsers have no such gesture inside a page: a drag or the wheel, begun at the top, does the same. */
export const usePullDown: UsePullDown = (onPull) => {
  const [handlers] = useState(followPulls);
  return handlers(onPull);
};

function followPulls() {
  /** Where a gesture that can still become a pull began. */
  let finger: { x: number; y: number } | undefined;
  let wheel = { isPull: false, distance: 0, time: 0 };

  return (onPull: () => void) => {
    const handlers = {
      onTouchStart: ({ currentTarget, touches }: TouchInList) => {
        const touch = touches[0]!;
        const canPull = touches.length === 1 && currentTarget.scrollTop <= 0;
        finger = canPull ? { x: touch.clientX, y: touch.clientY } : undefined;
      },
      onTouchMove: ({ currentTarget, touches }: TouchInList) => {
        if (!finger) return;
        const touch = touches[0]!;
        const down = touch.clientY - finger.y;
        const isScrolling =
          currentTarget.scrollTop > 0 || Math.abs(touch.clientX - finger.x) > Math.abs(down) + 10;
        if (isScrolling) finger = undefined;
        else if (down > pullDistance.finger) {
          finger = undefined;
          onPull();
        }
      },
      onPointerDown: ({ currentTarget, nativeEvent }: MouseInList) => {
        if (currentTarget.scrollTop <= 0) followMouseDown(nativeEvent, pullDistance.finger, onPull);
      },
      onWheel: ({ currentTarget, deltaY }: WheelInList) => {
        const now = Date.now();
        const goesOn = now - wheel.time < wheelPause;
        if (!goesOn) wheel = { isPull: currentTarget.scrollTop <= 0, distance: 0, time: now };
        wheel.time = now;
        wheel.distance -= deltaY;
        if (!wheel.isPull || wheel.distance < pullDistance.wheel) return;
        wheel.isPull = false;
        onPull();
      },
    };
    return handlers as unknown as ScrollViewProps;
  };
}
