import type { Ref } from "react";
import type { TextInput as SystemTextInput, TextInputProps } from "react-native";
import { TextInput } from "./TextInput";

type FieldEvent = { currentTarget: HTMLInputElement };

const selectedByTaps = {
  onClick: ({ currentTarget: field }: FieldEvent) => {
    const { value } = field;
    field.select();
    // Some browsers place the caret only after the click. Whoever has typed or gone on by then isn't called back.
    setTimeout(() => {
      if (document.activeElement === field && field.value === value) field.select();
    });
  },
} as TextInputProps;

/** A field for a short number. Every tap selects all of it, so that what is typed next replaces it. */
export const NumberInput = (props: TextInputProps & { ref?: Ref<SystemTextInput> }) => (
  <TextInput
    {...props}
    {...selectedByTaps}
    onFocus={(event) => {
      props.onFocus?.(event);
      (event as unknown as FieldEvent).currentTarget.select();
    }}
  />
);
