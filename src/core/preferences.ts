import {
  defaultCounterSettings,
  defaultGlobalSettingsForLegacyOS,
  defaultGlobalSettingsForModernOS,
  defaultPlayers,
} from "./constants";
import { getColorScheme, isDarkModeSupported } from "./device";
import type { GlobalSettings, ModeSetting, ThemeMode } from "./records";
import { addCounterSettings, addPlayers } from "./storage";
import {
  changeSettings,
  drawnBackground,
  useStoreCounterSettings,
  useStorePlayers,
  useStoreUI,
} from "./stores";

/** The preferences of a first start. */
export const firstGlobalSettings = (): GlobalSettings =>
  isDarkModeSupported() ? defaultGlobalSettingsForModernOS : defaultGlobalSettingsForLegacyOS;

export const modeInForce = (mode: ModeSetting = defaultGlobalSettingsForLegacyOS.mode): ThemeMode =>
  mode === "system" ? getColorScheme() : mode;

/** Gives the interface the mode and the background of some preferences. */
export function applyAppearance({ mode, backgroundSlug, backgroundIntensity }: GlobalSettings) {
  const { setMode, setBackgroundLabel, setBackgroundIntensity } = useStoreUI.getState();
  setMode(modeInForce(mode));
  setBackgroundLabel(drawnBackground(backgroundSlug));
  setBackgroundIntensity(backgroundIntensity);
}

/** Puts preferences, default settings and default players back to those of a first start, and saves them. */
export function restoreDefaults() {
  useStoreCounterSettings.getState().setCounterSettings(defaultCounterSettings);
  addCounterSettings(defaultCounterSettings);
  useStorePlayers.getState().setCustomizedPlayers(defaultPlayers);
  addPlayers(defaultPlayers);
  const globalSettings = firstGlobalSettings();
  changeSettings(globalSettings);
  applyAppearance(globalSettings);
}
