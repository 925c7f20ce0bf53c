import { useController } from "react-hook-form";
import { handleHaptics } from "@/core/device";
import { type FormValues, type TypedFieldName, useFieldForm } from "./form";
import { useAutoSave } from "./useAutoSave";

type Options = {
  /** Saves the default settings or players as soon as the field is left. */
  autoSave?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
  onSubmitEditing?: () => void;
};

/** A text in the form: refused input is dropped when the field is left. */
export function useTypedField(name: TypedFieldName, options: Options) {
  const { field, fieldState } = useController<FormValues, TypedFieldName>({ name });
  const { resetField } = useFieldForm();
  const { saveTyped } = useAutoSave();
  const { invalid, isDirty, error } = fieldState;

  const save = () => {
    if (options.autoSave && !invalid && isDirty) saveTyped(name, field.value);
  };

  return {
    value: field.value,
    errorMessage: error?.message,
    isWrong: invalid,
    inputProps: {
      value: field.value,
      "aria-invalid": invalid,
      onChangeText: field.onChange,
      onFocus: () => {
        options.onFocus?.();
        handleHaptics();
      },
      onBlur: () => {
        options.onBlur?.();
        field.onBlur();
        if (invalid) resetField(name);
        save();
      },
      onSubmitEditing: () => {
        if (!invalid) options.onSubmitEditing?.();
        save();
      },
    },
  };
}
