import { type Ref, useImperativeHandle, useRef } from "react";
import type { TextInput as SystemTextInput, TextInputProps } from "react-native";
import { TextInput } from "./TextInput";

/** A field for a short number. Every tap selects all of it, so that what is typed next replaces it. */
export function NumberInput({ ref, ...props }: TextInputProps & { ref?: Ref<SystemTextInput> }) {
  const field = useRef<SystemTextInput>(null);
  useImperativeHandle(ref, () => field.current!);
  // `selectTextOnFocus` leaves out taps on iPhones, and a second tap everywhere.
  const selectAll = () => field.current?.setSelection(0, props.value?.length ?? 0);
  return (
    <TextInput
      {...props}
      ref={field}
      onFocus={(event) => {
        props.onFocus?.(event);
        selectAll();
      }}
      onPress={selectAll}
    />
  );
}
