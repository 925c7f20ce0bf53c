import { Pressable } from "react-native-gesture-handler";
import type { MultiTouchPressableProps } from "./MultiTouchPressable.types";

// Of these buttons, too, only one can be pressed at a time unless each allows the others.
const alongsideOthers = { exclusive: false };

// Only with an action of its own does a long press keep the press from following.
const ignore = () => {};

/** A button for players around one device: React Native's own follows one finger and misses the others. */
export const MultiTouchPressable = (props: MultiTouchPressableProps) => (
  <Pressable
    accessibilityRole="button"
    {...props}
    {...alongsideOthers}
    onLongPress={props.onLongPress ?? ignore}
  />
);
