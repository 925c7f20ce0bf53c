import { CameraView, useCameraPermissions } from "expo-camera";
import { useEffect } from "react";
import { Linking, StyleSheet } from "react-native";
import { onReturnToApplication } from "./appState";
import type { CameraPermission, QrScannerProps } from "./QrScanner.types";

/** The picture of the rear camera, filling its parent. */
export const QrScanner = ({ onScan }: QrScannerProps) => (
  <CameraView
    style={StyleSheet.absoluteFill}
    barcodeScannerSettings={{ barcodeTypes: ["qr"] }}
    onBarcodeScanned={({ data }) => onScan(data)}
  />
);

export function useCameraPermission(): CameraPermission {
  const [permission, ask, read] = useCameraPermissions();
  useEffect(() => onReturnToApplication(read), [read]);

  if (!permission) return { state: "unknown" };
  return {
    state: permission.granted ? "granted" : "refused",
    // Once refused for good, it is given in the system's settings only.
    request: permission.canAskAgain ? ask : Linking.openSettings,
  };
}
