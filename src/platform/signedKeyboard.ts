import { type KeyboardTypeOptions, Platform } from "react-native";

/** A keyboard for whole numbers that has a minus; the number pads have none. */
export const signedKeyboard: KeyboardTypeOptions =
  Platform.OS === "ios" ? "numbers-and-punctuation" : "numeric";
