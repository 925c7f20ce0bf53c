/*
 * Offers to restore the defaults through a dialog and changes nothing by itself. The press
 * compares the counter settings, the players and the global settings with their defaults, and the
 * outcome decides whether the dialog can be confirmed.
 */
import { areSamePlayers } from "@/components/fields/autoSave";
import { defaultCounterSettings, defaultPlayers } from "@/core/constants";
import { t } from "@/core/language";
import { firstGlobalSettings, restoreDefaults } from "@/core/preferences";
import { areFlatObjectsEqual } from "@/core/records";
import {
  useStoreCounterSettings,
  useStoreGlobalSettings,
  useStoreModal,
  useStorePlayers,
} from "@/core/stores";
import { ButtonMenu } from "./ButtonMenu";

/** Brings every default back at once; no section of the settings has it so far. */
export const ButtonResetSettings = () => (
  <ButtonMenu title={t("settings.reset.ResetSettings")} onPress={askForReset} />
);

/**
 * Reads the stores at the moment of the press, so the button needn't follow them while it is on
 * screen.
 */
function askForReset() {
  // One difference in any of the three is enough to offer the reset.
  const isReset =
    areFlatObjectsEqual(useStoreCounterSettings.getState().counterSettings, defaultCounterSettings) &&
    areSamePlayers(useStorePlayers.getState().customizedPlayers, defaultPlayers) &&
    areFlatObjectsEqual(useStoreGlobalSettings.getState().globalSettings, firstGlobalSettings());

  // The restoring function is handed over, not called; when nothing differs, the dialog gets a
  // subtitle instead of it.
  useStoreModal.getState().openModalAlert({
    title: t("Modal.title.ResetSettings"),
    ...(isReset ? { subtitle: t("Modal.subtitle.NoSettingsToReset") } : { onConfirmPress: restoreDefaults }),
  });
}
