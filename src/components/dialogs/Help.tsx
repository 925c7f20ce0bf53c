/*
 * Draws a fixed title above a scrolling text, both taken from the request that opened the dialog,
 * in the colours of the current mode.
 */
import { useState } from "react";
import { ScrollView } from "react-native";
import { useStoreModal } from "@/core/stores";
import { useBackButtonCloseModal, useMode } from "@/hooks";
import { Text } from "@/platform/Text";
import { c, colors } from "@/theme";
import { DialogFrame, scrolledContentStyle } from "./DialogFrame";
import { DialogTitle } from "./DialogTitle";

/** The explanation of one setting. */
export function Help() {
  // Read once, at mount: the text stays while the layer fades, though the store is empty by then.
  // A later request mounts a new copy through the key in Modal.
  const [{ title, text }] = useState(() => useStoreModal.getState().propsHelp);
  const { modalHelpBackground, modalHelpOutline, textBlack } = colors[useMode()];
  useBackButtonCloseModal();

  return (
    <DialogFrame color={modalHelpBackground}>
      <DialogTitle title={title} colorOutline={modalHelpOutline} />
      <ScrollView
        bounces={false}
        overScrollMode="never"
        contentContainerStyle={scrolledContentStyle}
        style={[c.wFull, c.mt10]}
      >
        <Text style={[c.fontMedium, c.textXl, { color: textBlack }]}>{text}</Text>
      </ScrollView>
    </DialogFrame>
  );
}
