/*
 * Draws the small button at the end of a field and opens a modal when it is pressed. The field's
 * name decides three things: the glyph, the width of the button and which modal opens. The colour
 * follows the mode, and the spacing follows the hand that holds the device.
 */
import { Pressable, StyleSheet } from "react-native";
import Svg, { Path } from "react-native-svg";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useStoreModal } from "@/core/stores";
import { useHandedness, useMode } from "@/hooks";
import { dismissKeyboard } from "@/platform/keyboard";
import { keepFocus } from "@/platform/press";
import { colors, scale } from "@/theme";
import { helpOutline, listOutline } from "./helpGlyphs";

export type HelpName =
  | "numberOfDicesValue"
  | "clockValue"
  | "delayBeforeAddingPointsValue"
  | "multiplierFactorLongPressValue"
  | "durationCalculationValue"
  | "gameNameValue";

type HelpIconProps = {
  nameValue: HelpName;
  /** A square button stands beside the field's text. */
  hasIcon?: boolean;
};

/** Opens a field's explanation; that of the game's name, the list of games. */
export function HelpIcon({ nameValue, hasIcon }: HelpIconProps) {
  const color = colors[useMode()].inputHelpIcon;
  const isLeftHanded = useHandedness() === "leftHanded";
  const glyph = nameValue === "gameNameValue" ? listOutline : helpOutline;
  // Right-handed users get the wide button for every name, left-handed ones only for the two
  // long-press and delay settings. So a left-handed "clockValue" with hasIcon is scale(28) wide
  // with no right margin, and a right-handed one is scale(32) wide with scale(2).
  const isWide =
    !isLeftHanded ||
    nameValue === "delayBeforeAddingPointsValue" ||
    nameValue === "multiplierFactorLongPressValue";

  // The keyboard is dismissed before the modal opens. The store is read at the moment of the
  // press, so the button doesn't render again when the store changes.
  const open = () => {
    handleHaptics();
    dismissKeyboard();
    const { openModalGames, openModalHelp } = useStoreModal.getState();
    if (nameValue === "gameNameValue") openModalGames();
    else openModalHelp({ title: t(`ModalHelp.title.${nameValue}`), text: t(`ModalHelp.text.${nameValue}`) });
  };

  return (
    <Pressable
      {...keepFocus}
      onPress={open}
      accessibilityRole="button"
      accessibilityLabel={t("a11y.HelpIcons")}
      style={[
        styles.button,
        { width: scale(isWide ? 32 : 28), marginRight: isLeftHanded && hasIcon ? 0 : scale(2) },
      ]}
    >
      <Svg width={scale(25)} height={scale(25)} viewBox={`0 0 ${glyph.width} ${glyph.height}`}>
        <Path d={glyph.path} fill={color} />
      </Svg>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { height: "100%", alignItems: "center", justifyContent: "center" },
});
