import { useState } from "react";
import { limits } from "@/core/constants";
import { t } from "@/core/language";
import { ControllerTextInput, type ControllerTextInputProps } from "./ControllerTextInput";
import { FieldContainer } from "./FieldContainer";
import { useIsWrong } from "./form";

type InputTextProps = Omit<ControllerTextInputProps, "isFocused" | "onFocus" | "onBlur"> & {
  color?: string;
  animDisabled?: boolean;
};

export function InputText({ color, animDisabled, ...input }: InputTextProps) {
  const [isFocused, setIsFocused] = useState(false);

  return (
    <FieldContainer
      isWrong={useIsWrong(input.nameValue)}
      isFocused={isFocused}
      disabled={input.disabled}
      color={color}
      animDisabled={animDisabled}
    >
      <ControllerTextInput
        {...input}
        isFocused={isFocused}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
      />
    </FieldContainer>
  );
}

type NumberOfPlayersProps = {
  /** The count that an empty field keeps. */
  numberOfPlayersValue: number;
  disabled?: boolean;
  animDisabled?: boolean;
};

export const NumberOfPlayers = ({ numberOfPlayersValue, ...others }: NumberOfPlayersProps) => (
  <InputText
    nameValue="numberOfPlayersValue"
    placeholder={t("InputText.numberOfPlayers", { value: numberOfPlayersValue })}
    keyboardType="number-pad"
    maxLength={String(limits.numberOfPlayersMax).length}
    {...others}
  />
);
