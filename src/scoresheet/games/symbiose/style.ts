/*
 * Holds the colours and font for the stones, cells and leaves that Panel draws, mostly as pairs of
 * greys for light and dark. Panel reads them by number, in the order given in the comment below,
 * so the numbers cannot be swapped here alone.
 */
import { c, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

const { neutral } = twColors;
const lotus = "#dd7398";
/**
 * For the tab in the dark look, and for what is disabled on the light toolbar.
 */
const darkLotus = "#d46085";
/** Over the pond. */
const veil = { light: `${neutral[950]}88` };

/**
 * Neighbouring shapes need different greys to stay visible: the stone and the figure on it, the
 * cells and their lines. The equals sign is the exception and is only one step from its disc in
 * the light look, as the result is written over it.
 */
export const style: SpecificStyle = {
  backgroundImageContentFit: "fill",
  bottomOffset: 0.7,
  backgroundColor: { header: veil, scrollView: veil },
  // The player's stone, the figure on it, lines between the cells, arrows, cells, their frame, disc, equals sign, shadow.
  color1: { light: neutral[200], dark: neutral[700] },
  color2: { light: neutral[300], dark: neutral[900] },
  color3: { light: neutral[800], dark: neutral[400] },
  color4: { light: neutral[300], dark: neutral[800] },
  color5: { light: neutral[100], dark: neutral[800] },
  color6: { light: neutral[800], dark: neutral[950] },
  color7: { light: neutral[200], dark: neutral[700] },
  color8: { light: neutral[300], dark: neutral[750] },
  color9: { light: neutral[900], dark: neutral[950] },
  textPlayersNames: { light: neutral[900], dark: neutral[200] },
  textInputPoints: { light: neutral[600], dark: neutral[300] },
  textFinalScore: { light: neutral[900], dark: neutral[200] },
  tab: { light: lotus, dark: darkLotus },
  keyboardToolbar: { lightBackground: lotus, lightDisabled: darkLotus, lightPrimary: "#45121d" },
  font: c.fontChewy.fontFamily,
};
