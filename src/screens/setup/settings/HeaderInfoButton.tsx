/*
 * Puts an info icon into the header whose press gives haptic feedback and then opens a dialog with
 * the application's version.
 */
import { HeaderRightButtonContainer } from "@/components/header";
import { Icon } from "@/components/text";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useStoreModal } from "@/core/stores";
import { useMode } from "@/hooks";
import { applicationVersion } from "@/platform/device";
import { colors, sc } from "@/theme";

/** Opens the dialog about the application. */
export function HeaderInfoButton() {
  const theme = colors[useMode()];

  // The version and its translated caption are read on each press. Taking the store through
  // getState avoids a new render whenever a dialog opens or closes.
  const open = () => {
    handleHaptics();
    useStoreModal.getState().openModalInfo({
      title: "Pentarvo",
      subtitle: `${t("settings.Version")} ${applicationVersion()}`,
    });
  };

  // The icon has no text, so the label is all that a screen reader can announce.
  return (
    <HeaderRightButtonContainer
      onPress={open}
      decreaseOpacityOnPress
      accessibilityRole="button"
      accessibilityLabel={t("a11y.HeaderInfoButton")}
    >
      <Icon name="info" size={0.6 * sc.header.heightContent} color={theme.headerIconActive} />
    </HeaderRightButtonContainer>
  );
}
