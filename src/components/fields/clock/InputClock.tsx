/*
 * Combines the choice of a clock with the text field for its seconds. The square steps to the next
 * clock in either case; the rest of the row is a text input for a timer and a pressable caption
 * with help for the other clocks. The clock and the seconds of each timer are separate fields of
 * the form, so a step swaps the input shown and must first settle what was typed in it.
 */
import { useController } from "react-hook-form";
import { Pressable, StyleSheet } from "react-native";
import { limits } from "@/core/constants";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import type { CounterSettings } from "@/core/records";
import { useHandedness } from "@/hooks";
import { clockItems } from "@/theme";
import { HelpIcon } from "../accessories/HelpIcon";
import { ControllerTextInput } from "../ControllerTextInput";
import { Placeholder } from "../choices/ChoiceRow";
import { nextItem } from "../choices/nextItem";
import { FieldContainer } from "../FieldContainer";
import { textStart } from "../fieldStyles";
import { type FormValues, useFieldForm, useIsWrong } from "../form";
import { useAutoSave } from "../useAutoSave";
import { useFocus } from "../useFocus";
import { isTimer, secondsOf } from "./clockValues";
import { SquareClockButton } from "./SquareClockButton";

type InputClockProps = {
  /** Where the seconds of an empty timer field come from. */
  counterSettings: CounterSettings;
  autoSave?: boolean;
  disabled?: boolean;
  animDisabled?: boolean;
};

/** The players' clock: one of four, and the seconds from which a timer counts down. */
export function InputClock({ counterSettings, autoSave, disabled, animDisabled }: InputClockProps) {
  const focus = useFocus();
  const { field: clock } = useController<FormValues, "clockValue">({ name: "clockValue" });
  // Names the form's field for the seconds, "instantTimerValue" for "instantTimer", and is
  // undefined for a clock that isn't a timer. It also serves as the input's key, so each timer
  // gets an input of its own.
  const seconds = isTimer(clock.value) ? secondsOf(clock.value) : undefined;
  // For a timer the label holds the saved seconds, not those being typed, and doubles as the
  // placeholder.
  const label = t(`InputText.${clock.value}`, { value: seconds ? counterSettings[seconds] : "" });
  const finishSeconds = useFinishSeconds(autoSave);

  // The input disappears with the step and may never report a blur, so the focus is cleared by
  // hand. Here seconds still comes from the render before the step, and therefore names the timer
  // that is being left.
  const stepOn = () => {
    clock.onChange(nextItem(clockItems, clock.value).value);
    handleHaptics();
    focus.onBlur();
    if (seconds) finishSeconds(seconds);
  };

  const square = (
    <SquareClockButton
      clockValue={clock.value}
      onPress={stepOn}
      accessibilityLabel={label}
      disabled={disabled}
    />
  );
  const isRightHanded = useHandedness() === "rightHanded";

  return (
    <FieldContainer
      isWrong={useIsWrong(seconds ?? [])}
      isFocused={focus.isFocused}
      disabled={disabled}
      animDisabled={animDisabled}
    >
      {isRightHanded && square}
      {seconds ? (
        <ControllerTextInput
          key={seconds}
          nameValue={seconds}
          placeholder={label}
          keyboardType="number-pad"
          maxLength={String(limits.timerMax).length}
          autoSave={autoSave}
          disabled={disabled}
          hasIcon
          otherStyle={!isRightHanded && { paddingLeft: textStart }}
          {...focus}
        />
      ) : (
        <>
          <Pressable
            onPress={stepOn}
            disabled={disabled}
            accessibilityRole="button"
            accessibilityLabel={label}
            style={styles.caption}
          >
            <Placeholder label={label} disabled={disabled} />
          </Pressable>
          <HelpIcon nameValue="clockValue" hasIcon />
        </>
      )}
      {!isRightHanded && square}
    </FieldContainer>
  );
}

/** A step to the next clock takes the seconds' field away without its being left. */
function useFinishSeconds(autoSave?: boolean) {
  const { getFieldState, getValues, resetField } = useFieldForm();
  const { saveTyped } = useAutoSave();

  // An invalid entry is reset, since it would otherwise stay in the form with no field to correct
  // it in. A valid one is saved only with autoSave and only if it was changed; without autoSave it
  // simply stays in the form.
  return (seconds: "instantTimerValue" | "continuousTimerValue") => {
    const { invalid, isDirty } = getFieldState(seconds);
    if (invalid) resetField(seconds);
    else if (autoSave && isDirty) saveTyped(seconds, getValues(seconds));
  };
}

const styles = StyleSheet.create({
  caption: { flex: 1, height: "100%", flexDirection: "row", alignItems: "center" },
});
