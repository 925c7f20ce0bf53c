/*
 * Holds a dialog in a layer over the whole screen and fades or moves it in and out with the
 * theme's animations. The layer is what screen readers take for the dialog, named by the element
 * with the title's id, so the content needs a title that carries it.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet } from "react-native";
import Animated from "react-native-reanimated";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useStoreModal } from "@/core/stores";
import { useMode } from "@/hooks";
import { useDialogFocus } from "@/platform/dialogFocus";
import { colors, sc, u } from "@/theme";
import { titleId } from "./DialogTitle";

/** Dims the screen behind a dialog; a press on it closes the dialog. */
export function Filter({ children }: { children: ReactNode }) {
  const { modalFilter } = colors[useMode()];

  const close = () => {
    handleHaptics();
    useStoreModal.getState().closeModal();
  };

  // The dimmed area comes before the children and so lies beneath them: only presses beside the
  // dialog's box reach it.
  return (
    <Animated.View
      entering={sc.modal.entering}
      exiting={sc.modal.exiting}
      ref={useDialogFocus()}
      role="dialog"
      aria-modal
      aria-labelledby={titleId}
      accessibilityViewIsModal
      tabIndex={-1}
      style={[u.absoluteFill, u.zModal, u.centerContent, styles.layer]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={t("a11y.ModalCustom.closeModal")}
        onPress={close}
        style={[u.absoluteFill, { backgroundColor: modalFilter }]}
      />
      {children}
    </Animated.View>
  );
}

/** The dialog's own controls show the focus. */
const styles = StyleSheet.create({ layer: { outlineWidth: 0 } });
