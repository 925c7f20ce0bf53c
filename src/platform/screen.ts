import { useSyncExternalStore } from "react";
import { Dimensions } from "react-native";

export * from "./pixels";

export type Size = { width: number; height: number };

/** The whole screen, system bars included. */
export const screenSize = (): Size => Dimensions.get("screen");

function subscribe(listener: () => void) {
  const subscription = Dimensions.addEventListener("change", listener);
  return () => subscription.remove();
}

export const useScreenSize = () => useSyncExternalStore(subscribe, screenSize);
