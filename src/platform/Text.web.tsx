import type { Ref } from "react";
import { Text as SystemText, type TextProps } from "react-native";

/** Text at its designed size, whatever font size the system is set to. */
export function Text(props: TextProps & { ref?: Ref<SystemText> }) {
  // Browsers pass a label on only with a role; this one lets it stand for the text, as on phones.
  const role = props.accessibilityLabel ? "img" : undefined;
  return <SystemText allowFontScaling={false} role={role} {...props} />;
}
