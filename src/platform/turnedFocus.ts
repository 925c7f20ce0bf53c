import type { RefObject } from "react";
import type { View, ViewProps } from "react-native";

/** For a card with two sides: takes the focus along to the one that shows. Phones do so by themselves. */
export const useFocusOnTop = (_isTurned: boolean): ViewProps & { ref?: RefObject<View | null> } => ({});
