import type { Ref } from "react";
import { TextInput as SystemTextInput, type TextInputProps } from "react-native";

/** A text field whose text keeps its designed size, whatever font size the system is set to. */
export function TextInput(props: TextInputProps & { ref?: Ref<SystemTextInput> }) {
  return <SystemTextInput allowFontScaling={false} {...props} />;
}
