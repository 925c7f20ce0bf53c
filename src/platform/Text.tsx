import type { Ref } from "react";
import { Text as SystemText, type TextProps } from "react-native";

// Android would keep room for the tallest accents over every line, and so draw it too low.
const trimmed = { includeFontPadding: false };

/** Text at its designed size, whatever font size the system is set to. */
export function Text(props: TextProps & { ref?: Ref<SystemText> }) {
  return <SystemText allowFontScaling={false} {...props} style={[trimmed, props.style]} />;
}
