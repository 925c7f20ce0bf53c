import { useEffect, useRef } from "react";
import type { DateTimePickerProps } from "./DateTimePicker.types";

/** The browser's input of a day or a time, opened at once; what it holds counts when it is left. */
export function DateTimePicker(props: DateTimePickerProps) {
  const { mode, value, label, onChange, themeMode, textStyle } = props;
  const inputRef = useRef<HTMLInputElement>(null);

  useEffect(() => {
    inputRef.current?.focus();
    try {
      inputRef.current?.showPicker();
    } catch {
      // Older browsers can't; the input can be typed into all the same.
    }
  }, []);

  const report = () => onChange(momentOf(mode, value, inputRef.current?.value ?? ""));

  return (
    <input
      ref={inputRef}
      type={mode}
      aria-label={label}
      defaultValue={textOf(mode, value)}
      onBlur={report}
      onKeyDown={(event) => {
        if (event.key === "Enter") inputRef.current?.blur();
      }}
      style={{
        ...(textStyle as { color: string; fontFamily: string; fontSize: number }),
        colorScheme: themeMode,
        background: "none",
        border: "none",
        outline: "none",
        padding: 0,
      }}
    />
  );
}

const digits = (value: number, length = 2) => String(value).padStart(length, "0");

function textOf(mode: "date" | "time", moment: Date) {
  if (mode === "time") return `${digits(moment.getHours())}:${digits(moment.getMinutes())}`;
  return `${digits(moment.getFullYear(), 4)}-${digits(moment.getMonth() + 1)}-${digits(moment.getDate())}`;
}

/** Changes only the day, or only the hours and minutes. */
function momentOf(mode: "date" | "time", moment: Date, text: string) {
  const [first, second, third] = text.split(mode === "time" ? ":" : "-").map(Number);
  if (first === undefined || second === undefined || text === "") return null;
  const changed = new Date(moment);
  if (mode === "time") changed.setHours(first, second);
  else changed.setFullYear(first, second - 1, third);
  return changed;
}
