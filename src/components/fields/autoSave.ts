import { fieldsInfos } from "@/core/constants";
import type { CounterSettings, DefaultPlayerEntry, FieldsVisible, ValidFormPlayerRow } from "@/core/records";
import { settingsOf } from "@/core/settingsOf";
import { addCounterSettings, addPlayers } from "@/core/storage";
import { changeSettings, useStoreCounterSettings, useStorePlayers } from "@/core/stores";

/** Saves the checked form of the default settings: what new games start from and which fields they offer. */
export function onSubmitDS(values: CounterSettings & Partial<FieldsVisible>) {
  const counterSettings = settingsOf(values);
  useStoreCounterSettings.getState().setCounterSettings(counterSettings);
  addCounterSettings(counterSettings);
  changeSettings({ fieldsVisible: fieldsVisibleOf(values) });
}

/** Both rows of increments share one eye; date and duration belong to played games. */
const fieldsVisibleOf = (values: Partial<FieldsVisible>) =>
  ({
    ...Object.fromEntries(fieldsInfos.map(({ nameField }) => [nameField, values[nameField] ?? false])),
    incrementsDownField: values.incrementsUpField ?? false,
    dateField: false,
    durationField: false,
  }) as FieldsVisible;

type CheckedPlayers = { players: Pick<ValidFormPlayerRow, "name" | "placeholder" | "color">[] };

/** Saves the checked form of the default players, if anything changed. */
export function onSubmitDP({ players }: CheckedPlayers) {
  const changed = players.map(({ name, placeholder, color }) => ({ name: name || placeholder, color }));
  if (areSamePlayers(changed, useStorePlayers.getState().customizedPlayers)) return;
  useStorePlayers.getState().setCustomizedPlayers(changed);
  addPlayers(changed);
}

export const areSamePlayers = (some: DefaultPlayerEntry[], others: DefaultPlayerEntry[]) =>
  some.length === others.length &&
  some.every(({ name, color }, index) => name === others[index]?.name && color === others[index]?.color);

/** Given the submission of the default players' form. */
export function handleSubmitDP(
  handleSubmit: (action: (values: CheckedPlayers) => void) => () => Promise<void>,
) {
  handleSubmit(onSubmitDP)();
}
