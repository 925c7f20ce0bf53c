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
  let isDone = false;
  const followed = {
    onSwipe: () => {},
    handlers: PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 10 && dy > Math.abs(dx),
      onPanResponderGrant: () => {
        isDone = false;
      },
      onPanResponderMove: (_, { dy }) => {
        if (isDone || dy < distance) return;
        isDone = true;
        followed.onSwipe();
      },
    }).panHandlers,
  };
  return followed;
}
