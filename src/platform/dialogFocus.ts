import type { RefObject } from "react";
import type { View } from "react-native";

/** Keeps keys and screen readers within a dialog: the system does it for one that says it is modal. */
export const useDialogFocus = (): RefObject<View | null> | undefined => undefined;
