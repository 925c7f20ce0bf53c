import { type PropsWithChildren, useEffect, useRef } from "react";
import { type DefaultValues, type FieldValues, type Resolver, useForm } from "react-hook-form";
import { Form } from "@/components/fields";
import { atFirstUse } from "@/core/atFirstUse";
import type { CounterSettings, FieldsVisible, GameRecord, ValidGameFormValues } from "@/core/records";
import { useStoreCounterSettings, useStoreGlobalSettings, useStorePlayers } from "@/core/stores";
import {
  generateDefaultValuesDP,
  generateDefaultValuesDS,
  generateDefaultValuesMRG,
  generateDefaultValuesNG,
} from "../builders";

/** Left aside by the first screen, which has nothing to check. Not a file of its own: a launch may be offline. */
const checks = atFirstUse(() => require("./checks") as typeof import("./checks"));

const atFirstCheck = <Values extends FieldValues, Checked>(
  make: () => Resolver<Values, unknown, Checked>,
): Resolver<Values, unknown, Checked> => {
  const resolver = atFirstUse(make);
  return (...form) => resolver()(...form);
};

/** The form from which every new game starts. */
export function RhfProviderNewGame({ children }: PropsWithChildren) {
  const counterSettings = useStoreCounterSettings((state) => state.counterSettings);
  const customizedPlayers = useStorePlayers((state) => state.customizedPlayers);
  const values = generateDefaultValuesNG(counterSettings, customizedPlayers);
  const form = useSettingsForm(values, counterSettings, [counterSettings, customizedPlayers]);
  return <Form form={form}>{children}</Form>;
}

/** The form of one stored game, to modify it or to play it again. */
export function RhfProviderRecreateModifyGame({ game, children }: PropsWithChildren<{ game: GameRecord }>) {
  const form = useSettingsForm(generateDefaultValuesMRG(game), game.settings, [game]);
  return <Form form={form}>{children}</Form>;
}

export function RhfProviderDefaultSettings({ children }: PropsWithChildren) {
  const counterSettings = useStoreCounterSettings((state) => state.counterSettings);
  const fieldsVisible = useStoreGlobalSettings((state) => state.globalSettings.fieldsVisible);
  const values = generateDefaultValuesDS(counterSettings, fieldsVisible);
  const form = useSettingsForm(values, counterSettings, [counterSettings, fieldsVisible]);
  return <Form form={form}>{children}</Form>;
}

/** Not refilled by saves: each saved name moves into its row's placeholder instead. */
export function RhfProviderDefaultPlayers({ children }: PropsWithChildren) {
  const form = useForm({
    mode: "onChange",
    defaultValues: generateDefaultValuesDP(useStorePlayers.getState().customizedPlayers),
    resolver: atFirstCheck(() => checks().zodResolver(checks().defaultPlayers())),
  });
  return <Form form={form}>{children}</Form>;
}

/**
 * A form whose empty fields keep their values in `settings`. It starts afresh when one of the records behind it
 * was replaced, as every save does.
 */
function useSettingsForm<Values extends FieldValues>(
  values: Values,
  settings: CounterSettings,
  sources: object[],
) {
  const form = useForm({
    mode: "onChange",
    defaultValues: values as DefaultValues<Values>,
    // The schema takes whatever was typed, so its own input type says less than the form's.
    resolver: atFirstCheck(
      () =>
        checks().zodResolver(checks().createDynamicSchema(settings)) as unknown as Resolver<
          Values,
          unknown,
          ValidGameFormValues & Partial<FieldsVisible>
        >,
    ),
  });

  const known = useRef(sources);
  useEffect(() => {
    if (sources.every((source, index) => source === known.current[index])) return;
    known.current = sources;
    form.reset(values);
  });
  return form;
}
