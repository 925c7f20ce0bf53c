import type { KeyboardTypeOptions } from "react-native";

/** Apple's browsers offer a minus only on the text keyboard. */
const isApple = /iPhone|iPad|Macintosh/.test(navigator.userAgent);

/** A keyboard for whole numbers that has a minus; the number pads have none. */
export const signedKeyboard: KeyboardTypeOptions = isApple ? "default" : "numeric";
