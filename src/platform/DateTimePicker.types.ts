import type { TextStyle } from "react-native";

export type DateTimePickerProps = {
  mode: "date" | "time";
  value: Date;
  /** What a screen reader calls the picker in a browser. */
  label: string;
  /** Called once, when the user is done: with the chosen moment, or null when nothing was chosen. */
  onChange: (date: Date | null) => void;
  themeMode: "light" | "dark";
  /** Of a picker drawn in place. */
  textStyle: Pick<TextStyle, "color" | "fontFamily" | "fontSize">;
};
