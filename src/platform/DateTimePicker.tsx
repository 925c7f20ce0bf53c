import SystemPicker from "@react-native-community/datetimepicker";
import { useState } from "react";
import { Platform } from "react-native";
import type { DateTimePickerProps } from "./DateTimePicker.types";

/** The system's picker of a day, or of a time in 24 hours. */
export const DateTimePicker = Platform.OS === "ios" ? PickerInPlace : PickerDialog;

function PickerDialog({ mode, value, onChange }: DateTimePickerProps) {
  return (
    <SystemPicker
      mode={mode}
      value={value}
      is24Hour
      onValueChange={(_, date) => onChange(date)}
      onDismiss={() => onChange(null)}
    />
  );
}

/** Reports every turn of its wheels, so the choice stands only when it closes. */
function PickerInPlace({ mode, value, onChange, themeMode }: DateTimePickerProps) {
  const [chosen, setChosen] = useState<Date | null>(null);
  return (
    <SystemPicker
      mode={mode}
      value={chosen ?? value}
      display="compact"
      themeVariant={themeMode}
      locale={mode === "time" ? "en_GB" : undefined}
      onValueChange={(_, date) => setChosen(date)}
      onDismiss={() => onChange(chosen)}
    />
  );
}
