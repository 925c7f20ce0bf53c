import { BackHandler } from "react-native";

/** The last registered handler is asked first; one that returns true keeps the system's own action away. */
export function onBackButton(handler: () => boolean) {
  const subscription = BackHandler.addEventListener("hardwareBackPress", handler);
  return () => subscription.remove();
}
