/*
 * Connects one on-or-off setting of the form to a ChoiceRow. The controller supplies the value,
 * which picks the caption and the state of the icon, and a press writes the opposite value back.
 * Locking and saving are left to the row.
 */
import { useController } from "react-hook-form";
import type { FieldInfo } from "@/core/constants";
import { t } from "@/core/language";
import { HelpIcon } from "../accessories/HelpIcon";
import { FieldContainer } from "../FieldContainer";
import { type FormValues, useIsWrong } from "../form";
import { booleanIcons } from "./booleanIcons";
import { ChoiceRow } from "./ChoiceRow";

type InputBooleanProps = {
  /** The row of a setting that is on or off. */
  field: FieldInfo;
  /** Saves the default settings after each press. */
  autoSave?: boolean;
  disabled?: boolean;
  animDisabled?: boolean;
};

export function InputBoolean({ field, autoSave, disabled, animDisabled }: InputBooleanProps) {
  // The cast isn't checked at run time: a field whose name has no entry in booleanIcons would
  // leave Icons undefined, and rendering would fail.
  const name = field.nameValue as keyof typeof booleanIcons;
  const { field: setting } = useController<FormValues, typeof name>({ name });
  const Icons = booleanIcons[name];
  // The field needs a slug for both states, as the missing one would end up in the translation
  // key.
  const captionSlug = setting.value ? field.placeholderTrueSlug : field.placeholderFalseSlug;

  return (
    <FieldContainer isWrong={useIsWrong(name)} disabled={disabled} animDisabled={animDisabled}>
      <ChoiceRow
        caption={t(`ControllerBoolean.${captionSlug!}`)}
        icon={<Icons value={setting.value} />}
        help={name === "durationCalculationValue" && <HelpIcon nameValue={name} hasIcon={field.hasIcon} />}
        change={() => setting.onChange(!setting.value)}
        autoSave={autoSave}
        disabled={disabled}
      />
    </FieldContainer>
  );
}
