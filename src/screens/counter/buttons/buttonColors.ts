import { useMode } from "@/hooks";
import { colors } from "@/theme";

/** The faces of the buttons that add points and of those that take them away. */
export function useButtonColors(family: "Plus" | "Minus", isRunning: boolean) {
  const theme = colors[useMode()];
  if (!isRunning) {
    return {
      backgroundColor: theme[`buttonScore${family}Disabled`],
      textColor: theme[`buttonScore${family}DisabledText`],
    };
  }
  return {
    backgroundColor: theme[`buttonScore${family}`],
    textColor: family === "Plus" ? theme.textBlack : theme.textWhite,
  };
}
