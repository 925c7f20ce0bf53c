import type { ReactNode } from "react";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { useSafeAreaInsets } from "react-native-safe-area-context";

/** On a device the application fills the screen, but for a notch at its side. */
export function ScreenFrame({ children, surroundings }: { children: ReactNode; surroundings: string }) {
  const { left, right } = useSafeAreaInsets();
  return (
    <GestureHandlerRootView
      style={{ flex: 1, paddingLeft: left, paddingRight: right, backgroundColor: surroundings }}
    >
      {children}
    </GestureHandlerRootView>
  );
}
