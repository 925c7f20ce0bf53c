/*
 * Shows a date and a time as two texts that turn into pickers when pressed, and writes the choice
 * to the form's dateValue. The form's value decides what is shown, with updatedAt in its place
 * while there is none; held runs beside it as the starting point of the pickers. Each pick ends in
 * choose, which updates held, closes the picker and fills the field.
 */
import { useState } from "react";
import { useController } from "react-hook-form";
import { Pressable, StyleSheet, View } from "react-native";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useMode } from "@/hooks";
import { DateTimePicker } from "@/platform/DateTimePicker";
import { FittedText } from "@/platform/FittedText";
import { keepFocus } from "@/platform/press";
import { Text } from "@/platform/Text";
import { colors, scale } from "@/theme";
import { FieldContainer } from "../FieldContainer";
import { captionInset, fieldStyles, textStart } from "../fieldStyles";
import { type FormValues, useIsWrong } from "../form";
import { dateText, timeText } from "./momentTexts";

type InputDateProps = {
  /** When the stored game was last played. */
  updatedAt: string;
  animDisabled?: boolean;
};

/** Corrects the day and the time at which a game was last played. */
export const InputDate = ({ updatedAt, animDisabled }: InputDateProps) => (
  <FieldContainer isWrong={useIsWrong("dateValue")} animDisabled={animDisabled}>
    <ControllerDate updatedAt={updatedAt} />
  </FieldContainer>
);

function ControllerDate({ updatedAt }: { updatedAt: string }) {
  const mode = useMode();
  const { field } = useController<FormValues, "dateValue">({ name: "dateValue" });
  /** Where the next picker starts, so that a day and then a time end in one moment. */
  const [held, setHeld] = useState(() => new Date(updatedAt));
  // One state for both kinds, so at most one picker is open; undefined means none.
  const [open, setOpen] = useState<"date" | "time">();

  // The || lets an empty string fall back to updatedAt too; ?? would let it through and give an
  // invalid date.
  const shown = new Date(field.value || updatedAt);
  const color = field.value ? colors[mode].text : colors[mode].inputPlaceholder;

  const openPicker = (kind: "date" | "time") => {
    handleHaptics();
    setOpen(kind);
  };
  // A null stands for held, so the field is filled in that case too. toISOString writes the moment
  // in UTC, whatever the zone of the device, and throws on an invalid date, so updatedAt has to be
  // a text that Date can read.
  const choose = (chosen: Date | null) => {
    const moment = chosen ?? held;
    setHeld(moment);
    setOpen(undefined);
    field.onChange(moment.toISOString());
  };

  // Puts the picker in the place of the text it changes. The time stays a button of its own for
  // screen readers, since nothing else opens it.
  const part = (kind: "date" | "time", text: string) =>
    open === kind ? (
      <DateTimePicker
        mode={kind}
        value={held}
        label={t("InputText.date")}
        onChange={choose}
        themeMode={mode}
        textStyle={{ ...fieldStyles.text, color }}
      />
    ) : (
      <Pressable
        onPress={() => openPicker(kind)}
        {...(kind === "date" ? toldByLabel : { accessibilityRole: "button" })}
        accessibilityLabel={`${t("InputText.date")}\n${text}`}
        style={styles.part}
      >
        <Text style={[fieldStyles.text, { color }]}>{text}</Text>
      </Pressable>
    );

  return (
    <View style={[fieldStyles.row, styles.row]}>
      <Pressable
        {...keepFocus}
        onPress={() => openPicker("date")}
        accessibilityRole="button"
        accessibilityLabel={t("InputText.date")}
        style={styles.label}
      >
        <FittedText style={[fieldStyles.text, { color }]}>{t("InputText.date")}</FittedText>
      </Pressable>
      {part("date", dateText(shown))}
      {part("time", timeText(shown))}
    </View>
  );
}

/** The field's label opens the day already. */
const toldByLabel = { accessible: false, "aria-hidden": true, tabIndex: -1 } as const;

const styles = StyleSheet.create({
  row: { columnGap: scale(6), paddingRight: textStart },
  label: { flex: 1, height: "100%", justifyContent: "center", paddingLeft: textStart + captionInset },
  part: { height: "100%", justifyContent: "center" },
});
