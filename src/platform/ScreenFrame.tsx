import type { ReactNode } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";

/** On a device the application fills the screen. */
export function ScreenFrame({ children }: { children: ReactNode; surroundings: string }) {
  return <GestureHandlerRootView>{children}</GestureHandlerRootView>;
}
