import { zodResolver } from "@hookform/resolvers/zod";
import { type PropsWithChildren, useEffect, useRef } from "react";
import {
  type FieldValues,
  FormProvider,
  type Resolver,
  type UseFormReturn,
  useForm,
  useFormState,
} from "react-hook-form";
import { showErrors } from "@/components/shell/showErrors";
import type { CounterSettings, FieldsVisible, GameRecord, ValidGameFormValues } from "@/core/records";
import { useStoreCounterSettings, useStoreGlobalSettings, useStorePlayers } from "@/core/stores";
import {
  generateDefaultValuesDP,
  generateDefaultValuesDS,
  generateDefaultValuesMRG,
  generateDefaultValuesNG,
} from "../builders";
import { createDynamicSchema, defaultPlayers, searchInputSchema } from "../schemas";

/** The form from which every new game starts. */
export function RhfProviderNewGame({ children }: PropsWithChildren) {
  const counterSettings = useStoreCounterSettings((state) => state.counterSettings);
  const customizedPlayers = useStorePlayers((state) => state.customizedPlayers);
  const values = generateDefaultValuesNG(counterSettings, customizedPlayers);
  const form = useForm({
    mode: "onChange",
    defaultValues: values,
    resolver: settingsResolver<typeof values>(counterSettings),
  });
  useRefill(form, values, [counterSettings, customizedPlayers]);
  return <Form form={form}>{children}</Form>;
}

/** The form of one stored game, to modify it or to play it again. */
export function RhfProviderRecreateModifyGame({ game, children }: PropsWithChildren<{ game: GameRecord }>) {
  const values = generateDefaultValuesMRG(game);
  const form = useForm({
    mode: "onChange",
    defaultValues: values,
    resolver: settingsResolver<typeof values>(game.settings),
  });
  useRefill(form, values, [game]);
  return <Form form={form}>{children}</Form>;
}

export function RhfProviderDefaultSettings({ children }: PropsWithChildren) {
  const counterSettings = useStoreCounterSettings((state) => state.counterSettings);
  const fieldsVisible = useStoreGlobalSettings((state) => state.globalSettings.fieldsVisible);
  const values = generateDefaultValuesDS(counterSettings, fieldsVisible);
  const form = useForm({
    mode: "onChange",
    defaultValues: values,
    resolver: settingsResolver<typeof values>(counterSettings),
  });
  useRefill(form, values, [counterSettings, fieldsVisible]);
  return <Form form={form}>{children}</Form>;
}

/** Not refilled by saves: each saved name moves into its row's placeholder instead. */
export function RhfProviderDefaultPlayers({ children }: PropsWithChildren) {
  const form = useForm({
    mode: "onChange",
    defaultValues: generateDefaultValuesDP(useStorePlayers.getState().customizedPlayers),
    resolver: zodResolver(defaultPlayers()),
  });
  return <Form form={form}>{children}</Form>;
}

export function RhfProviderHistory({ children }: PropsWithChildren) {
  const form = useForm({
    mode: "onChange",
    defaultValues: { searchInputValue: "" },
    resolver: zodResolver(searchInputSchema),
  });
  return <Form form={form}>{children}</Form>;
}

/** The schema takes whatever was typed, so its own input type says less than the form's. */
const settingsResolver = <Values extends FieldValues>(settings: CounterSettings) =>
  zodResolver(createDynamicSchema(settings)) as unknown as Resolver<
    Values,
    unknown,
    ValidGameFormValues & Partial<FieldsVisible>
  >;

/** Starts the form afresh when one of the records behind it was replaced, as every save does. */
function useRefill<Values extends FieldValues, Valid>(
  { reset }: Pick<UseFormReturn<Values, unknown, Valid>, "reset">,
  values: Values,
  sources: object[],
) {
  const known = useRef(sources);
  useEffect(() => {
    if (sources.every((source, index) => source === known.current[index])) return;
    known.current = sources;
    reset(values);
  });
}

type FormProps<Values extends FieldValues, Valid> = PropsWithChildren<{
  form: UseFormReturn<Values, unknown, Valid>;
}>;

function Form<Values extends FieldValues, Valid>({ form, children }: FormProps<Values, Valid>) {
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
