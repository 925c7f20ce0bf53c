import { useFocusEffect } from "expo-router";
import { useCallback, useRef } from "react";
import { useFormContext } from "react-hook-form";
import type { GameFormValues, ValidGameFormValues } from "@/core/records";
import { useStoreModal } from "@/core/stores";
import { dismissKeyboard } from "@/platform/keyboard";
import type { LaunchPermit } from "../actions";

export type GameForm = ReturnType<typeof useGameRhf>;

/** What launching or leaving needs of the form around the screen; while in front, it takes the picked games. */
export function useGameRhf() {
  const { handleSubmit, reset, setValue } = useFormContext<GameFormValues, unknown, ValidGameFormValues>();
  const permit: LaunchPermit = useRef(false);

  useFocusEffect(
    useCallback(() => {
      permit.current = true;
      useStoreModal.getState().setSetValue(setValue);
      dismissKeyboard();
      return () => {
        permit.current = false;
      };
    }, [setValue]),
  );

  return { handleSubmit, reset, permit };
}
