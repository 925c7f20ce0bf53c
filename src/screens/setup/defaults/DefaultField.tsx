/*
 * Chooses the control for one default setting: the slug decides first, then the boolean category,
 * and whatever is left becomes a text field. Whichever it is gets autoSave, so there is no submit
 * step here. The current values come from the counter settings store, and a save therefore redraws
 * the field with the new value.
 */
import {
  InputBoolean,
  InputClock,
  InputDisplayOrder,
  InputsDice,
  InputsIncrements,
  InputText,
} from "@/components/fields";
import type { FieldInfo } from "@/core/constants";
import type { TypedSetting } from "@/core/records";
import { useStoreCounterSettings } from "@/core/stores";
import { getKeyboardType } from "../builders";

type DefaultFieldProps = { field: FieldInfo; animDisabled: boolean };

/** The control of one default setting; it saves itself. */
export function DefaultField({ field, animDisabled }: DefaultFieldProps) {
  const counterSettings = useStoreCounterSettings((state) => state.counterSettings);
  const common = { autoSave: true, animDisabled };

  switch (field.slug) {
    case "displayOrder":
      return <InputDisplayOrder {...common} />;
    case "clock":
      return <InputClock counterSettings={counterSettings} {...common} />;
    case "dices":
      return <InputsDice counterSettings={counterSettings} {...common} />;
    case "incrementsUp":
      return <InputsIncrements counterSettings={counterSettings} {...common} />;
  }
  if (field.category === "boolean") return <InputBoolean field={field} {...common} />;

  // The stored value, say 2.5, stands as the placeholder "2.5", so it shows while the field itself
  // is empty.
  const nameValue = field.nameValue as TypedSetting;
  return (
    <InputText
      nameValue={nameValue}
      placeholder={String(counterSettings[nameValue])}
      keyboardType={getKeyboardType(field)}
      hasIcon={field.hasIcon}
      {...common}
    />
  );
}
