/*
 * Sets the colours and measures that the pad reads through useSheet. The four numbered colours are
 * grounds: the lines name color2 to color4 as their ground, and color1 lies under the names.
 * Renaming or dropping one leaves its cells without a fill.
 */
import { c, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * For letters that stay dark in both modes, because the grounds beneath them are only toned down
 * at night.
 */
const both = (color: string) => ({ light: color, dark: color });

export const style: SpecificStyle = {
  bottomOffset: 0.8,
  backgroundColor: { screen: { dark: `${twColors.neutral[950]}55` } },
  // The pad's ground: names, beer, bread, the total. Calmer at night, under the same dark letters.
  color1: { light: "#f6efdf", dark: "#a39a88" },
  color2: { light: "#f7dc96", dark: "#b08d45" },
  color3: { light: "#eccfa8", dark: "#a5825c" },
  color4: { light: "#cfe0d6", dark: "#7f9c92" },
  thickness: scale(3),
  borderColor: { light: "#341d14", dark: twColors.neutral[950] },
  refreshButton: { light: "#c5994a", dark: twColors.neutral[600] },
  textPlayersNames: both(twColors.neutral[900]),
  textInputPoints: both(twColors.neutral[800]),
  textFinalScore: both(twColors.neutral[900]),
  modal: "brown",
  tab: { light: "#618681", dark: "#527a76" },
  keyboardToolbar: { lightBackground: "#618681", lightDisabled: "#527a76", lightPrimary: "#141f1e" },
  font: c.fontGoodBrush.fontFamily,
};
