/*
 * Joins a frame to its text input around one form value. The focus state is kept here because both
 * halves use it: the input reports the changes and the frame takes its background from them. The
 * number of players is the same field with fixed settings.
 */
import { limits } from "@/core/constants";
import { t } from "@/core/language";
import { ControllerTextInput, type ControllerTextInputProps } from "./ControllerTextInput";
import { FieldContainer } from "./FieldContainer";
import { useIsWrong } from "./form";
import { useFocus } from "./useFocus";

/**
 * The focus props are left out because useFocus supplies them.
 */
type InputTextProps = Omit<ControllerTextInputProps, "isFocused" | "onFocus" | "onBlur"> & {
  color?: string;
  animDisabled?: boolean;
};

export function InputText({ color, animDisabled, ...input }: InputTextProps) {
  const focus = useFocus();

  return (
    <FieldContainer
      isWrong={useIsWrong(input.nameValue)}
      isFocused={focus.isFocused}
      disabled={input.disabled}
      color={color}
      animDisabled={animDisabled}
    >
      <ControllerTextInput {...input} {...focus} />
    </FieldContainer>
  );
}

type NumberOfPlayersProps = {
  /** The count that an empty field keeps. */
  numberOfPlayersValue: number;
  disabled?: boolean;
  animDisabled?: boolean;
};

/**
 * maxLength is the digit count of the highest number: a maximum of 12 would give 2. It bounds the
 * length and not the value, since 13 has two digits as well.
 */
export const NumberOfPlayers = ({ numberOfPlayersValue, ...others }: NumberOfPlayersProps) => (
  <InputText
    nameValue="numberOfPlayersValue"
    placeholder={t("InputText.numberOfPlayers", { value: numberOfPlayersValue })}
    keyboardType="number-pad"
    maxLength={String(limits.numberOfPlayersMax).length}
    {...others}
  />
);
