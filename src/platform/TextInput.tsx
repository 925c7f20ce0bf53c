import type { Ref } from "react";
import { TextInput as SystemTextInput, type TextInputProps } from "react-native";

// As in `Text`, whose captions stand in for a field's text.
const trimmed = { includeFontPadding: false };

/** A text field whose text keeps its designed size, whatever font size the system is set to. */
export function TextInput(props: TextInputProps & { ref?: Ref<SystemTextInput> }) {
  return <SystemTextInput allowFontScaling={false} {...props} style={[trimmed, props.style]} />;
}
