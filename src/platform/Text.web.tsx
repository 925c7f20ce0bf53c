import type { Ref } from "react";
import { Text as SystemText, type TextProps } from "react-native";

/** Text at its designed size, whatever font size the system is set to. */
export function Text(props: TextProps & { ref?: Ref<SystemText> }) {
  return <SystemText allowFontScaling={false} {...props} />;
}
