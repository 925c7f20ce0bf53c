import { useFormState } from "react-hook-form";
import type { SharedValue } from "react-native-reanimated";
import { KeyboardToolbarCustom, LaunchButton } from "@/components/fields";
import { handleHaptics } from "@/core/device";
import { dismissKeyboard } from "@/platform/keyboard";
import type { LaunchPermit } from "../actions";

type LaunchProps = {
  text: string;
  permit: LaunchPermit;
  /** Done when the form has answered. */
  onLaunch: () => Promise<void>;
  progressValue: SharedValue<number>;
};

/** The launch button, and the keyboard's bar that stands in for it while typing. */
export function Launch({ text, permit, onLaunch, progressValue }: LaunchProps) {
  const { isSubmitting } = useFormState();

  const launch = async () => {
    if (isSubmitting || !permit.current) return;
    handleHaptics();
    // A refused field is emptied as the keyboard closes; a later answer would write its message back.
    await onLaunch();
    dismissKeyboard();
  };

  return (
    <>
      <KeyboardToolbarCustom contentText={text} onContentPress={launch} />
      <LaunchButton title={text} progressValue={progressValue} onPress={launch} isSubmitting={isSubmitting} />
    </>
  );
}
