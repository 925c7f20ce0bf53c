/*
 * Offers a button that puts counter settings, players and global settings back to their defaults.
 * `askForReset` first compares the three stores with the defaults and opens an alert; only its
 * confirmation leads to `reset`. The same `defaults` object serves the comparison and the reset,
 * so both go by what the device supports.
 */
import {
  defaultCounterSettings,
  defaultGlobalSettingsForLegacyOS,
  defaultGlobalSettingsForModernOS,
  defaultPlayers,
} from "@/core/constants";
import { getColorScheme, isDarkModeSupported } from "@/core/device";
import { t } from "@/core/language";
import { areFlatObjectsEqual } from "@/core/ranking";
import { addCounterSettings, addPlayers } from "@/core/storage";
import {
  changeSettings,
  drawnBackground,
  useStoreCounterSettings,
  useStoreGlobalSettings,
  useStoreModal,
  useStorePlayers,
  useStoreUI,
} from "@/core/stores";
import { areSamePlayers } from "../autoSave";
import { ButtonMenu } from "./ButtonMenu";

/** Brings every default back at once; no section of the settings has it so far. */
export const ButtonResetSettings = () => (
  <ButtonMenu title={t("settings.reset.ResetSettings")} onPress={askForReset} />
);

function askForReset() {
  const defaults = isDarkModeSupported()
    ? defaultGlobalSettingsForModernOS
    : defaultGlobalSettingsForLegacyOS;
  // All three have to match; a single changed value is enough for the alert to offer the reset.
  const isReset =
    areFlatObjectsEqual(useStoreCounterSettings.getState().counterSettings, defaultCounterSettings) &&
    areSamePlayers(useStorePlayers.getState().customizedPlayers, defaultPlayers) &&
    areFlatObjectsEqual(useStoreGlobalSettings.getState().globalSettings, defaults);

  // Without `onConfirmPress` the alert only informs; with it, nothing changes until the user
  // confirms.
  useStoreModal.getState().openModalAlert({
    title: t("Modal.title.ResetSettings"),
    ...(isReset
      ? { subtitle: t("Modal.subtitle.NoSettingsToReset") }
      : { onConfirmPress: () => reset(defaults) }),
  });
}

function reset(defaults: typeof defaultGlobalSettingsForModernOS | typeof defaultGlobalSettingsForLegacyOS) {
  // Counter settings and players are each set twice: in the store for the running screens, and
  // through the storage function beside it.
  useStoreCounterSettings.getState().setCounterSettings(defaultCounterSettings);
  addCounterSettings(defaultCounterSettings);
  useStorePlayers.getState().setCustomizedPlayers(defaultPlayers);
  addPlayers(defaultPlayers);
  changeSettings(defaults);
  // The UI store holds values derived from the settings, so they are worked out again here:
  // "system" becomes the device's present scheme. One `setState` changes all three together.
  useStoreUI.setState({
    mode: defaults.mode === "system" ? getColorScheme() : defaults.mode,
    backgroundLabel: drawnBackground(defaults.backgroundSlug),
    backgroundIntensity: defaults.backgroundIntensity,
  });
}
