import type { PropsWithChildren } from "react";
import { type FieldValues, FormProvider, type UseFormReturn, useFormState } from "react-hook-form";
import { showErrors } from "./showErrors";

type FormProps<Values extends FieldValues, Valid> = PropsWithChildren<{
  form: UseFormReturn<Values, unknown, Valid>;
}>;

/** What every form hands to the fields in it. */
export function Form<Values extends FieldValues, Valid>({ form, children }: FormProps<Values, Valid>) {
  return (
    <FormProvider {...form}>
      <ErrorReport />
      {children}
    </FormProvider>
  );
}

/** Apart from the form, so that an error redraws nothing else. */
function ErrorReport() {
  "use no memo"; // The form changes its errors in place.
  showErrors(useFormState().errors);
  return null;
}
