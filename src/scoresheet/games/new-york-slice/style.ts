/*
 * Holds the fonts, line widths and colours that the game's components read back through useSheet
 * as look. Colours are given by theme, and some have only a light value, so a reader such as Slice
 * keeps a fallback for one that is unset.
 */
import { c, colors, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * Has no dark value. The players' names take it as it is, whereas textInputPoints, which also
 * colours the tick in Slice, adds a dark one.
 */
const ink = { light: "#110f0d" };

export const style: SpecificStyle = {
  bottomOffset: 1.2,
  thickness: scale(1),
  thicknessThin: scale(0.5),
  font: c.fontOregano.fontFamily,
  fontPlayersNames: c.fontWalterTurncoat.fontFamily,
  fontInputsPoints: c.fontWalterTurncoat.fontFamily,
  // What is printed on the cards, and the title above them.
  color1: { light: "#4055a9", dark: twColors.neutral[400] },
  color2: { light: "#4055a9", dark: colors.dark.text },
  // The skyline below them: crust, cheese, sausage, towers and windows.
  color3: { light: "#9596d0", dark: "#706dba" },
  color4: { light: "#bdbbe2", dark: "#a9a3d6" },
  color5: { light: "#fafafa", dark: "#fafafa" },
  color6: { light: "#4055a9", dark: "#3c4b91" },
  color7: { light: "#fafafa", dark: colors.dark.text },
  borderColor: { light: "#4055a9" },
  textPlayersNames: ink,
  textInputPoints: { ...ink, dark: colors.dark.text },
  refreshButton: { light: "#4055a9" },
  tab: { light: "#9596d0", dark: "#706dba" },
  keyboardToolbar: { lightBackground: "#9596d0", lightDisabled: "#706dba", lightPrimary: "#29284d" },
  modal: "blue",
  backgroundColor: {
    screen: { light: twColors.neutral[50], dark: twColors.neutral[900] },
    scoreSheetStatic: { light: "#dff3e7", dark: "#0b231b" },
  },
};
