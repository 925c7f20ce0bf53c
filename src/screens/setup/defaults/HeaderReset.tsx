/*
 * Shows a refresh icon in the header which, when pressed, opens an alert with the question instead
 * of resetting at once. The caller owns the reset and tells through isActive whether the button
 * can be pressed and which colour the icon has.
 */
import { HeaderRightButtonContainer } from "@/components/header";
import { Icon } from "@/components/text";
import { handleHaptics } from "@/core/device";
import { useStoreModal } from "@/core/stores";
import { useMode } from "@/hooks";
import { colors, scale } from "@/theme";

type HeaderResetProps = {
  isActive: boolean;
  accessibilityLabel: string;
  question: string;
  reset: () => void;
};

/** The header button that brings the defaults back, once the user has said yes. */
export function HeaderReset({ isActive, accessibilityLabel, question, reset }: HeaderResetProps) {
  const theme = colors[useMode()];

  const ask = () =>
    useStoreModal.getState().openModalAlert({
      title: question,
      // The reset waits for this callback, so a dismissed question changes nothing here.
      onConfirmPress: () => {
        reset();
        handleHaptics();
      },
    });

  return (
    <HeaderRightButtonContainer
      onPress={ask}
      disabled={!isActive}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
    >
      <Icon
        name="refresh"
        size={scale(26)}
        color={isActive ? theme.headerIconActive : theme.headerIconInactive}
      />
    </HeaderRightButtonContainer>
  );
}
