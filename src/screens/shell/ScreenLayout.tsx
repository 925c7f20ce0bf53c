import { StatusBar } from "expo-status-bar";
import { lazy, type ReactNode, Suspense } from "react";
import { View } from "react-native";
import { type Dialogs, Modal } from "@/components/dialogs";
import { useStoreModal, useStoreModalBottom, useStoreToast } from "@/core/stores";
import { useMode, useOrientation } from "@/hooks";
import { SvgBackground } from "@/scoresheet/frame/SvgBackground";
import { c } from "@/theme";
import { ModalBottom } from "./ModalBottom";
import { Toast } from "./Toast";

/** Their code for pictures is large and seldom needed. */
const sharingDialogs: Dialogs = {
  qrCode: lazy(async () => ({ default: (await import("@/screens/history")).QrCode })),
  camera: lazy(async () => ({ default: (await import("@/screens/history")).Camera })),
};

/** The pattern behind every screen and the overlays before it. */
export function ScreenLayout({ children }: { children: ReactNode }) {
  const mode = useMode();
  const isLying = useOrientation() === "landscape";
  const isDialogVisible = useStoreModal((state) => state.visible);
  const isBandVisible = useStoreModalBottom((state) => state.visible);
  const isToastVisible = useStoreToast((state) => state.visible);

  return (
    <View style={c.flex1}>
      {/* On a device on its side it would lie over the cards; the tab bar has the time and the battery. */}
      <StatusBar style={mode === "dark" || isDialogVisible ? "light" : "dark"} hidden={isLying} />
      <SvgBackground />
      {isBandVisible && <ModalBottom />}
      {isDialogVisible && (
        <Suspense>
          <Modal dialogs={sharingDialogs} />
        </Suspense>
      )}
      {isToastVisible && <Toast />}
      {children}
    </View>
  );
}
