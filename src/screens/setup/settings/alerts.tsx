/*
 * Steps through the alert and vibration settings, one value per press, and lets the user feel or
 * hear the new value. Each handler works out the next value, demonstrates it and then stores it,
 * after which the button renders again with the new state. The two vibration buttons share one
 * stored object and therefore write it back whole.
 */
import { Icon } from "@/components/text";
import { timerEndAlerts, vibrationIntensities, vibrationLocations } from "@/core/constants";
import { t } from "@/core/language";
import { changeSettings, following, useStoreGlobalSettings } from "@/core/stores";
import { useHandedness, useMode, useTimerAlert } from "@/hooks";
import { impact } from "@/platform/haptics";
import { colors, scale } from "@/theme";
import { ButtonMenu } from "./ButtonMenu";
import { ButtonRow } from "./ButtonRow";

/** Demonstrates each alert as it is chosen. */
export function ButtonTimerEndAlert() {
  const timerEndAlert = useStoreGlobalSettings((state) => state.globalSettings.timerEndAlert);
  const { timerSound, timerVibration } = useTimerAlert();

  const change = () => {
    // The demonstration follows the next value, not the one still shown. "SoundAndVibration" meets
    // both conditions and plays both; a value that meets neither stays silent.
    const next = following(timerEndAlerts, timerEndAlert);
    if (next === "SoundOnly" || next === "SoundAndVibration") timerSound();
    if (next === "VibrationOnly" || next === "SoundAndVibration") timerVibration();
    changeSettings({ timerEndAlert: next });
  };

  // The button's own haptics are off, so they can't be mistaken for the alert being shown.
  return <ButtonMenu title={t(`settings.timerEndAlert.${timerEndAlert}`)} onPress={change} disableHaptic />;
}

/** The strength stands on the side of the user's hand. */
export function ButtonsVibration() {
  // The joint has to match the place in the row: for a right-handed user the strength comes second
  // and is "last", otherwise it comes first and is "first". A mismatch would square the outer
  // corners.
  const isRightHanded = useHandedness() === "rightHanded";
  const intensity = <ButtonIntensity joint={isRightHanded ? "last" : "first"} />;
  return (
    <ButtonRow>
      {!isRightHanded && intensity}
      <ButtonLocation joint={isRightHanded ? "first" : "last"} />
      {isRightHanded && intensity}
    </ButtonRow>
  );
}

type PartProps = { joint: "first" | "last" };

function ButtonIntensity({ joint }: PartProps) {
  // The whole object is needed, because the handler spreads it to keep the location while the
  // strength changes.
  const vibration = useStoreGlobalSettings((state) => state.globalSettings.vibration);
  const theme = colors[useMode()];
  const { intensity } = vibration;

  const change = () => {
    const next = following(vibrationIntensities, intensity);
    // The new strength is passed directly, since the store still holds the former one. "Disabled"
    // is no strength to play.
    if (next !== "Disabled") impact(next);
    changeSettings({ vibration: { ...vibration, intensity: next } });
  };

  // The fixed basis without growing or shrinking replaces the container's flex, so the location
  // button takes the rest of the row.
  return (
    <ButtonMenu
      joint={joint}
      icon={
        <Icon
          name={intensity === "Disabled" ? "vibrate-off" : "vibrate"}
          size={iconSizes[intensity]}
          color={theme.textBlack}
        />
      }
      accessibilityLabel={t("settings.slug.hapticFeedback")}
      onPress={change}
      disableHaptic
      otherStylesContainer={{ flexGrow: 0, flexShrink: 0, flexBasis: scale(48) }}
    />
  );
}

/**
 * The icon grows with the strength, from 18 through 22 to 26 before scaling; the crossed-out one
 * for "Disabled" is as large as the strongest.
 */
const iconSizes = { Disabled: scale(26), Light: scale(18), Medium: scale(22), Heavy: scale(26) };

function ButtonLocation({ joint }: PartProps) {
  const vibration = useStoreGlobalSettings((state) => state.globalSettings.vibration);
  const { intensity, location } = vibration;

  const change = () => {
    const next = following(vibrationLocations, location);
    // Only the step to "Omnipresent" plays the current strength, and nothing is played while
    // vibration is disabled.
    if (next === "Omnipresent" && intensity !== "Disabled") impact(intensity);
    changeSettings({ vibration: { ...vibration, location: next } });
  };

  return <ButtonMenu joint={joint} title={t(`settings.hapticFeedback.${location}`)} onPress={change} />;
}
