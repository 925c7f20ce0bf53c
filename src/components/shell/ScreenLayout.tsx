/*
 * Wraps a screen with the status bar, the background and three overlays. Each overlay is mounted
 * only while its own store says it is visible, so state inside it starts afresh at every opening.
 */
import { StatusBar } from "expo-status-bar";
import type { ReactNode } from "react";
import { View } from "react-native";
import { type Dialogs, Modal } from "@/components/dialogs";
import { Camera, QrCode } from "@/components/history";
import { useStoreModal, useStoreModalBottom, useStoreToast } from "@/core/stores";
import { useMode } from "@/hooks";
import { SvgBackground } from "@/scoresheet/frame/SvgBackground";
import { c } from "@/theme";
import { ModalBottom } from "./ModalBottom";
import { Toast } from "./Toast";

/**
 * Passed to `Modal` by name, which lets this layout supply the sharing dialogs from the history.
 */
const sharingDialogs: Dialogs = { qrCode: QrCode, camera: Camera };

/** The pattern behind every screen and the overlays before it. */
export function ScreenLayout({ children }: { children: ReactNode }) {
  const mode = useMode();
  const isDialogVisible = useStoreModal((state) => state.visible);
  const isBandVisible = useStoreModalBottom((state) => state.visible);
  const isToastVisible = useStoreToast((state) => state.visible);

  // The status bar's content turns light in dark mode, and in light mode too while a dialog is
  // open.
  return (
    <View style={c.flex1}>
      <StatusBar style={mode === "dark" || isDialogVisible ? "light" : "dark"} />
      <SvgBackground />
      {isBandVisible && <ModalBottom />}
      {isDialogVisible && <Modal dialogs={sharingDialogs} />}
      {isToastVisible && <Toast />}
      {children}
    </View>
  );
}
