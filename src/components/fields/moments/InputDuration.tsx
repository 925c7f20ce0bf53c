/*
 * Lets a duration be corrected in parts, with one small input for each entry of durationUnits.
 * ControllerDuration holds the typed texts, and its effect joins them with the stored duration
 * into one text for durationValue. It works the other way too: an emptied form value clears the
 * typed texts. Each input reports its focus up to the frame they share.
 */
import { type Ref, useEffect, useRef, useState } from "react";
import { useController } from "react-hook-form";
import { Pressable, StyleSheet, type TextInput as SystemTextInput, View } from "react-native";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { narrowDigits } from "@/core/narrowDigits";
import { useMode } from "@/hooks";
import { FittedText } from "@/platform/FittedText";
import { keepFocus } from "@/platform/press";
import { Text } from "@/platform/Text";
import { TextInput } from "@/platform/TextInput";
import { colors, scale } from "@/theme";
import { FieldContainer } from "../FieldContainer";
import { captionInset, fieldStyles, textStart } from "../fieldStyles";
import { type FormValues, useIsWrong } from "../form";
import {
  canBeTyped,
  type DurationPart,
  durationUnits,
  durationWith,
  nothingTyped,
  partsOf,
} from "./durationParts";

type InputDurationProps = {
  /** How long the stored game was played, in milliseconds. */
  duration: number;
  animDisabled?: boolean;
};

/** Corrects how long a game was played. */
export function InputDuration({ duration, animDisabled }: InputDurationProps) {
  const [isFocused, setIsFocused] = useState(false);
  return (
    <FieldContainer isWrong={useIsWrong("durationValue")} isFocused={isFocused} animDisabled={animDisabled}>
      <ControllerDuration duration={duration} setIsFocused={setIsFocused} />
    </FieldContainer>
  );
}

type ControllerDurationProps = { duration: number; setIsFocused: (isFocused: boolean) => void };

function ControllerDuration({ duration, setIsFocused }: ControllerDurationProps) {
  const theme = colors[useMode()];
  const { field } = useController<FormValues, "durationValue">({ name: "durationValue" });
  // Holds the raw text of each part. Text that canBeTyped refuses isn't stored, so the controlled
  // input goes back to the last accepted one.
  const [typed, setTyped] = useState(nothingTyped);
  // Lets the label and the unit names, which aren't inputs themselves, move the focus into one.
  const inputs = useRef<Partial<Record<DurationPart, SystemTextInput | null>>>({});

  // The form empties the field when it is reset; otherwise the field always holds the whole duration.
  useEffect(() => {
    // After a reset this run clears the typed texts and writes a full value back. The next run
    // finds both in step and changes nothing, which ends the cycle.
    const parts = field.value === "" ? nothingTyped : typed;
    const value = String(durationWith(parts, duration));
    if (parts !== typed) setTyped(parts);
    if (value !== field.value) field.onChange(value);
  }, [field.value, typed, duration]);

  const stored = partsOf(duration);
  // A typed 0 counts as an edit, since only the empty text is left out. One edited part is enough
  // to give the label, the units and the other parts' placeholders the text colour.
  const isEdited = Object.values(typed).some((text) => text !== "");
  const color = isEdited ? theme.text : theme.inputPlaceholder;

  const focus = (part: DurationPart) => {
    handleHaptics();
    inputs.current[part]?.focus();
  };

  return (
    <View style={[fieldStyles.row, styles.row]}>
      <Pressable
        {...keepFocus}
        onPress={() => focus("days")}
        accessibilityRole="button"
        accessibilityLabel={t("InputText.duration")}
        style={styles.label}
      >
        <FittedText style={[fieldStyles.text, { color }]}>{t("InputText.duration")}</FittedText>
      </Pressable>
      {durationUnits.map(({ name, max, unit }) => (
        <View key={name} style={styles.part}>
          <PartInput
            ref={(input) => {
              // The braces keep the assignment from being returned, as React takes a function
              // returned by a ref callback for its cleanup. On unmount input is null, which clears
              // the entry.
              inputs.current[name] = input;
            }}
            value={typed[name]}
            placeholder={String(stored[name])}
            color={color}
            accessibilityLabel={`${t("InputText.duration")} ${t(unit)}`}
            onChangeText={(text) => canBeTyped(text, max) && setTyped({ ...typed, [name]: text })}
            setIsFocused={setIsFocused}
          />
          <Pressable
            onPress={() => focus(name)}
            accessible={false}
            aria-hidden
            tabIndex={-1}
            style={styles.unit}
          >
            <Text style={[fieldStyles.text, { color }]}>{t(unit)}</Text>
          </Pressable>
        </View>
      ))}
    </View>
  );
}

type PartInputProps = {
  ref: Ref<SystemTextInput>;
  value: string;
  placeholder: string;
  color: string;
  accessibilityLabel: string;
  onChangeText: (text: string) => void;
  setIsFocused: (isFocused: boolean) => void;
};

function PartInput({ placeholder, color, setIsFocused, ...input }: PartInputProps) {
  const theme = colors[useMode()];
  const [hasFocus, setHasFocus] = useState(false);
  // hasFocus changes how this part is drawn, setIsFocused how the frame around all the parts is.
  const changeFocus = (isFocused: boolean) => {
    setHasFocus(isFocused);
    setIsFocused(isFocused);
  };
  // The longer of text and placeholder sets the width: a typed 5 over a stored 12 counts as 2
  // characters, so 11.5 × 2 + 3 = 26 before scaling, while a single character gives 14.5.
  const characters = Math.max(input.value.length, placeholder.length, 1);

  // The value after the spread replaces the one inside it, so narrowDigits is applied only while
  // the part isn't being edited. On focus the placeholder turns transparent, which hides the
  // stored number but keeps its width.
  return (
    <TextInput
      {...input}
      value={hasFocus ? input.value : narrowDigits(input.value)}
      placeholder={placeholder}
      placeholderTextColor={hasFocus ? "transparent" : color}
      keyboardType="number-pad"
      maxLength={2}
      onFocus={() => changeFocus(true)}
      onBlur={() => changeFocus(false)}
      cursorColor={theme.text}
      selectionHandleColor={theme.buttonWide}
      style={[
        fieldStyles.text,
        fieldStyles.input,
        styles.input,
        { color: theme.text, width: scale(11.5 * characters + 3) },
      ]}
    />
  );
}

/**
 * The label takes the room that the parts leave. Aligned to the right, the digits stay next to
 * their unit even when the input is wider than the typed text.
 */
const styles = StyleSheet.create({
  row: { columnGap: scale(4), paddingRight: textStart },
  label: { flex: 1, height: "100%", justifyContent: "center", paddingLeft: textStart + captionInset },
  part: { height: "100%", flexDirection: "row", alignItems: "center" },
  input: { textAlign: "right" },
  unit: { height: "100%", justifyContent: "center", paddingLeft: scale(2) },
});
