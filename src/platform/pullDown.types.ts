import type { ScrollViewProps } from "react-native";

/** What a vertical scroll view needs to run an action, once, when it is pulled down past its top. */
export type UsePullDown = (onPull: () => void) => ScrollViewProps;
