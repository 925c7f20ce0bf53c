import type { Ref } from "react";
import { TextInput as SystemTextInput, type TextInputProps } from "react-native";
import { hasTouch } from "./screen.web";

/** A text field whose text keeps its designed size, whatever font size the system is set to. */
export function TextInput(props: TextInputProps & { ref?: Ref<SystemTextInput> }) {
  // With Enter a keyboard on the screen closes; at one on the desk the next keys go on from the field.
  return <SystemTextInput allowFontScaling={false} blurOnSubmit={hasTouch} {...props} />;
}
