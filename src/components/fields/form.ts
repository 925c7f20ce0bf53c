import { type FieldError, get, useFormContext, useFormState } from "react-hook-form";
import type {
  CounterSettings,
  FieldsVisible,
  GameFormValues,
  TypedSetting,
  ValidGameFormValues,
} from "@/core/records";

/** Everything a field can be bound to; each form holds its part of it. */
export type FormValues = GameFormValues & { searchInputValue: string };

/** A field that is typed into, by its path in the form's values. */
export type TypedFieldName = TypedSetting | "searchInputValue" | `players.${number}.name`;

export type FormValueName =
  | TypedFieldName
  | keyof CounterSettings
  | "dateValue"
  | "durationValue"
  | `players.${number}.${"placeholder" | "color" | "colorSelector"}`;

export const useFieldForm = () =>
  useFormContext<FormValues, unknown, ValidGameFormValues & Partial<FieldsVisible>>();

/** Whether the form refuses one of these fields; only they redraw the caller. */
export function useIsWrong(names: FormValueName | FormValueName[]) {
  "use no memo"; // The form changes its errors in place, so a remembered answer would be stale.
  const { errors } = useFormState<FormValues>({ name: names, exact: true });
  return [names].flat().some((name) => get(errors, name) as FieldError | undefined);
}
