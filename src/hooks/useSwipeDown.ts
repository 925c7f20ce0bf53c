import { useState } from "react";
import { PanResponder } from "react-native";

/** How far the finger must go. */
const distance = 80;

/** For a view that doesn't scroll itself: runs an action, once, when a finger is drawn down over it. */
export function useSwipeDown(onSwipe: () => void) {
  const [followed] = useState(follow);
  followed.onSwipe = onSwipe;
  return followed.handlers;
}

function follow() {
  /** The system counts anew once the gesture is known: on a busy device, after much of its way. */
  let wayBefore = 0;
  let isDone = false;
  const goOn = (way: number) => {
    if (isDone || wayBefore + way < distance) return;
    isDone = true;
    followed.onSwipe();
  };
  const followed = {
    onSwipe: () => {},
    handlers: PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => {
        wayBefore = dy;
        return dy > 10 && dy > Math.abs(dx);
      },
      onPanResponderGrant: () => {
        isDone = false;
        goOn(0);
      },
      onPanResponderMove: (_, { dy }) => goOn(dy),
    }).panHandlers,
  };
  return followed;
}
