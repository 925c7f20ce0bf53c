/*
 * Frames its children with a title, a border and a shadow. The box itself is the pressable, so a
 * press on content that does not handle it closes the dialog, as the back button does through its
 * hook.
 */
import type { ReactNode } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { DialogTitle, useClose } from "@/components/dialogs";
import { Shadow } from "@/components/text";
import { useBackButtonCloseModal, useLockOrientation, useMode } from "@/hooks";
import { c, colors, sc } from "@/theme";

/** The box of the two dialogs that pass a game on; any press closes it. */
export function ShareDialog({ title, children }: { title: string; children: ReactNode }) {
  const { borderBlack, modalAlertBackground, modalAlertOutline } = colors[useMode()];
  const close = useClose();
  useLockOrientation();
  useBackButtonCloseModal();

  // The shadow comes first so that the box is painted over it. `accessible={false}` keeps the
  // pressable from merging its content into a single element for screen readers.
  return (
    <View style={styles.place}>
      <Shadow borderRadius={borderRadius} shadowOffset={shadowOffset} />
      <Pressable
        accessible={false}
        focusable={false}
        onPress={close}
        style={[styles.box, { borderColor: borderBlack, backgroundColor: modalAlertBackground }]}
      >
        <View style={styles.title}>
          <DialogTitle title={title} colorOutline={modalAlertOutline} />
        </View>
        {children}
      </Pressable>
    </View>
  );
}

const { borderRadius, borderWidth, shadowOffset } = sc.buttonWide;

/**
 * The place is capped at 96% of the height, and `flexShrink` lets the box give way within that cap
 * instead of running over it.
 */
const styles = StyleSheet.create({
  place: { width: "90%", maxHeight: "96%" },
  box: { ...c.px18, ...c.py14, flexShrink: 1, borderWidth, borderRadius },
  title: { alignItems: "center" },
});
