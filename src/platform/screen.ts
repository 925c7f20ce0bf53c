import { Dimensions } from "react-native";
import { useSafeAreaFrame, useSafeAreaInsets } from "react-native-safe-area-context";

export * from "./pixels";

export type Size = { width: number; height: number };

/** The whole screen, system bars included. */
export const screenSize = (): Size => Dimensions.get("screen");

/** What the application fills of it: less beside a notch, a bar at the side or another application. */
export function useScreenSize(): Size {
  const { width, height } = useSafeAreaFrame();
  const { left, right } = useSafeAreaInsets();
  return { width: width - left - right, height };
}
