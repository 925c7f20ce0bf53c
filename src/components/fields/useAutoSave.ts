import { handleSubmitDP, onSubmitDS } from "@/components/fields/autoSave";
import { type TypedFieldName, useFieldForm } from "./form";

const isPlayerName = (name: TypedFieldName): name is `players.${number}.name` => name.startsWith("players");

/** How the fields of the default settings and players save themselves. */
export function useAutoSave() {
  const { handleSubmit, resetField, setValue } = useFieldForm();

  /** Saves the whole form, if all of it is valid. */
  const saveSettings = (onSaved?: () => void) =>
    handleSubmit((values) => {
      onSubmitDS(values);
      onSaved?.();
    })();

  /** The saved text becomes the field's placeholder, and the field is empty again. */
  const saveTyped = (name: TypedFieldName, text: string) => {
    if (isPlayerName(name)) {
      handleSubmitDP(handleSubmit);
      setValue(name.replace(/name$/, "placeholder") as `players.${number}.placeholder`, text);
      resetField(name);
    } else {
      // At once: the save empties every field, and the next one may soon be typed into.
      saveSettings(() => resetField(name));
    }
  };

  return { saveSettings, saveTyped };
}
