import { useMode } from "@/hooks";
import { colors } from "@/theme";

type Look = { disabled?: boolean; blueGameName?: boolean };

/** The colour of what is typed into a field, or of the value that an empty one keeps. */
export function useTextColor(role: "text" | "inputPlaceholder", { disabled, blueGameName }: Look = {}) {
  const mode = useMode();
  const theme = colors[mode];
  // In dark mode `textDisabled` can't be told from the locked field that it stands on.
  if (disabled) return mode === "light" ? theme.textDisabled : theme.inputButtonActive;
  return blueGameName ? theme.textBlue : theme[role];
}
