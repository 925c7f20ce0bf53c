/*
 * Reads the system's colour scheme and reports its changes, both through the same filter.
 */
import { Appearance } from "react-native";

type ColorScheme = "light" | "dark" | null;

/**
 * Anything but the two known schemes becomes null, so callers handle a single empty case.
 */
const known = (scheme: unknown): ColorScheme => (scheme === "light" || scheme === "dark" ? scheme : null);

export const systemColorScheme = (): ColorScheme => known(Appearance.getColorScheme());

/** Returns what removes the listener. */
export const onColorSchemeChange = (listener: (scheme: ColorScheme) => void) => {
  const subscription = Appearance.addChangeListener(({ colorScheme }) => listener(known(colorScheme)));
  return () => subscription.remove();
};
