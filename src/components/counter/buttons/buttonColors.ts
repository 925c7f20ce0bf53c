import { useStoreCounter } from "@/core/stores";
import { useMode } from "@/hooks";
import { colors } from "@/theme";

/** The faces of the buttons that add points and of those that take them away. */
export function useButtonColors(family: "Plus" | "Minus") {
  const theme = colors[useMode()];
  const isRunning = useStoreCounter((state) => state.currentGame?.status);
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
