import { useRef } from "react";
import { handleHaptics } from "@/core/device";
import { sc } from "@/theme";
import { useAutoSave } from "../useAutoSave";

type Options = { change: () => void; autoSave?: boolean; disabled?: boolean };

/** The press of a field that steps to its next value: locked while its icon moves and while it saves. */
export function useToggle({ change, autoSave, disabled }: Options) {
  const isLocked = useRef(false);
  const { saveSettings } = useAutoSave();

  const unlock = () => {
    isLocked.current = false;
  };

  return () => {
    if (disabled || isLocked.current) return;
    isLocked.current = true;
    change();
    handleHaptics();
    setTimeout(() => {
      if (autoSave) saveSettings().finally(unlock);
      else unlock();
    }, sc.controllerBoolean.durationIcon);
  };
}
