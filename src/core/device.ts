import { systemColorScheme } from "@/platform/colorScheme";
import { hasSystemDarkMode, systemVersion } from "@/platform/device";
import { impact } from "@/platform/haptics";
import { dismissKeyboard } from "@/platform/keyboard";
import type { ThemeMode } from "./records";
import { useStoreGlobalSettings, useStoreUI } from "./stores";

/** Vibrates as the user has set it: everywhere, only on the counting buttons, or not at all. */
export const handleHaptics = (origin?: "counter") => {
  const { intensity, location } = useStoreGlobalSettings.getState().globalSettings.vibration;
  if (intensity === "Disabled") return;
  if (location === "Omnipresent" || origin === "counter") impact(intensity);
};

export const closeKeyboard = () => {
  if (!useStoreUI.getState().keyboardVisible) return;
  handleHaptics();
  dismissKeyboard();
};

/** Whether the system has a dark mode that the application can follow. */
export const isDarkModeSupported = (): boolean =>
  hasSystemDarkMode() ?? Number.parseFloat(systemVersion() ?? "0") >= 10;

export const getColorScheme = (): ThemeMode => (systemColorScheme() === "dark" ? "dark" : "light");
