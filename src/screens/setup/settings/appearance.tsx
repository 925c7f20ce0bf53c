/*
 * Changes how the app looks and which hand it suits, each button showing the stored value and
 * moving to another one when pressed. Mode and handedness are written from here, while the
 * background buttons hand the press to actions of the UI store.
 */
import { modeSettings } from "@/core/constants";
import { isDarkModeSupported } from "@/core/device";
import { capitalizeFirstLetter, t } from "@/core/language";
import { modeInForce } from "@/core/preferences";
import { changeSettings, following, useStoreGlobalSettings, useStoreUI } from "@/core/stores";
import { ButtonMenu } from "./ButtonMenu";
import { ButtonRow } from "./ButtonRow";

export function ButtonMode() {
  const mode = useStoreGlobalSettings((state) => state.globalSettings.mode);

  const change = () => {
    // Where dark mode isn't supported, "system" is taken out of the choices before the next one is
    // looked up.
    const modes = isDarkModeSupported()
      ? modeSettings
      : modeSettings.filter((setting) => setting !== "system");
    const next = following(modes, mode);
    // The UI store gets the mode that results from the choice, and the settings keep the choice
    // itself, which may be "system". It is worked out from the next value because the stored one
    // hasn't changed yet.
    useStoreUI.getState().setMode(modeInForce(next));
    changeSettings({ mode: next });
  };

  // Without a stored mode the title stays undefined, and no translation key is built from it.
  return <ButtonMenu title={mode && capitalizeFirstLetter(t(`settings.mode.${mode}`))} onPress={change} />;
}

export function ButtonBackground() {
  const slug = useStoreGlobalSettings((state) => state.globalSettings.backgroundSlug);
  const intensity = useStoreGlobalSettings((state) => state.globalSettings.backgroundIntensity);
  // The actions are read without subscribing; the two selectors above are what renders the titles
  // anew.
  const { updateBackgroundLabel, updateBackgroundIntensity } = useStoreUI.getState();
  return (
    <ButtonRow>
      <ButtonMenu
        joint="first"
        title={slug && t(`settings.background.${slug}`)}
        onPress={updateBackgroundLabel}
      />
      <ButtonMenu
        joint="last"
        title={intensity && t(`settings.backgroundIntensity.${intensity}`)}
        onPress={updateBackgroundIntensity}
      />
    </ButtonRow>
  );
}

/**
 * Only two values alternate: "rightHanded" becomes "leftHanded", and anything else becomes
 * "rightHanded".
 */
export function ButtonHandedness() {
  const handedness = useStoreGlobalSettings((state) => state.globalSettings.handedness);
  return (
    <ButtonMenu
      title={t(`settings.handedness.${handedness}`)}
      onPress={() =>
        changeSettings({ handedness: handedness === "rightHanded" ? "leftHanded" : "rightHanded" })
      }
    />
  );
}
