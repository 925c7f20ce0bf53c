/*
 * Shows as many rows as the form's number of dice, each with a square and a text field for the
 * faces. The number is one field of the form and the faces of each die another, so changing the
 * number shows or hides rows without touching their texts here. A press on a square passes through
 * a lock, then diceSquare works out the new number from the die and the current one.
 */
import { useController } from "react-hook-form";
import { limits } from "@/core/constants";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import type { CounterSettings } from "@/core/records";
import { useHandedness } from "@/hooks";
import { sg } from "@/theme";
import { ControllerTextInput } from "../ControllerTextInput";
import { FieldContainer } from "../FieldContainer";
import { textStart } from "../fieldStyles";
import { type FormValues, useIsWrong } from "../form";
import { useBriefLock } from "../useBriefLock";
import { useFocus } from "../useFocus";
import { diceSquare } from "./diceRules";
import { SquareDiceButton } from "./SquareDiceButton";

type InputsDiceProps = {
  /** Where the faces of an empty field come from. */
  counterSettings: CounterSettings;
  autoSave?: boolean;
  disabled?: boolean;
  animDisabled?: boolean;
};

/**
 * The order matters: the position plus one is the number of the die, and the first fields are the
 * ones shown. With 2 dice these are dice1Value and dice2Value. A number of 0 would show no row,
 * and so no square to add one.
 */
const faceFields = ["dice1Value", "dice2Value", "dice3Value", "dice4Value"] as const;

/** A row for each die: its square adds or removes a die, its text holds the faces. */
export function InputsDice({ counterSettings, ...rowProps }: InputsDiceProps) {
  const { field } = useController<FormValues, "numberOfDicesValue">({ name: "numberOfDicesValue" });
  // One lock serves all the rows, so it isn't tied to the square that was pressed.
  const lock = useBriefLock();

  // A press that leaves the number as it is ends early, without a vibration or a change in the
  // form.
  const press = (die: number) => {
    const { countAfterPress } = diceSquare(die, field.value);
    if (countAfterPress === field.value) return;
    handleHaptics();
    field.onChange(countAfterPress);
  };

  return faceFields
    .slice(0, field.value)
    .map((nameValue, index) => (
      <InputDice
        key={nameValue}
        {...rowProps}
        nameValue={nameValue}
        placeholder={counterSettings[nameValue] || `1 2 3 4 5 6 ${t("InputsDice.or")} 6`}
        die={index + 1}
        numberOfDices={field.value}
        onPress={() => lock(sg.durations.animDices, () => press(index + 1))}
      />
    ));
}

type InputDiceProps = Omit<InputsDiceProps, "counterSettings"> & {
  nameValue: (typeof faceFields)[number];
  placeholder: string;
  /**
   * Counts from 1, unlike the index of the row.
   */
  die: number;
  numberOfDices: number;
  onPress: () => void;
};

function InputDice(props: InputDiceProps) {
  const { nameValue, placeholder, die, numberOfDices, onPress, autoSave, disabled, animDisabled } = props;
  // The number of rows varies, so this hook can't be called in the loop above; as a component,
  // each row keeps a focus state of its own.
  const focus = useFocus();
  const isRightHanded = useHandedness() === "rightHanded";
  const square = (
    <SquareDiceButton die={die} numberOfDices={numberOfDices} onPress={onPress} disabled={disabled} />
  );

  return (
    <FieldContainer
      isWrong={useIsWrong(nameValue)}
      isFocused={focus.isFocused}
      disabled={disabled}
      animDisabled={animDisabled}
    >
      {isRightHanded && square}
      <ControllerTextInput
        nameValue={nameValue}
        placeholder={placeholder}
        maxLength={limits.charactersMax + 1}
        autoSave={autoSave}
        disabled={disabled}
        hasIcon
        otherStyle={!isRightHanded && { paddingLeft: textStart }}
        {...focus}
      />
      {!isRightHanded && square}
    </FieldContainer>
  );
}
