/*
 * Holds the look of the sheet as plain values, mostly in pairs for light and dark. Board and Sheet
 * read the greys by their number, so a changed number must be changed there too.
 */
import { c, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

const teal = "#12b2aa";
const darkTeal = "#0c9591";
/**
 * The same in both looks, because the plates beneath stay a middle grey even in the dark one.
 */
const ink = { light: "#27303c", dark: "#27303c" };

/**
 * Some greys do double duty: color7 fills the name plate and the signs before boxes, color6 edges
 * boxes and sums alike. The signs inside boxes take color2, paler because digits are written over
 * them.
 */
export const style: SpecificStyle = {
  backgroundImageContentFit: "fill",
  bottomOffset: 1.9,
  font: c.fontOrbitronBlack.fontFamily,
  textPlayersNames: { light: twColors.neutral[50], dark: twColors.neutral[100] },
  textInputPoints: { light: "#303c4a", dark: "#303c4a" },
  textFinalScore: ink,
  // Between the boards.
  borderColor: { light: "#f7a823", dark: "#f1880f" },
  // The board's metal, from the palest to the darkest.
  color1: { light: "#fdfdfd", dark: "#efefef" },
  color2: { light: "#e3e3e3", dark: "#c8c8c8" },
  color3: { light: "#d8d8d8", dark: "#c8c8c8" },
  color4: { light: "#cecece", dark: "#adadad" },
  color5: { light: "#b0b0b0", dark: "#999999" },
  color6: { light: "#9a9a9a", dark: "#888888" },
  color7: { light: "#575757", dark: "#4f4f4f" },
  // The sums of the rows.
  color8: ink,
  refreshButton: { light: "#9da07f", dark: twColors.neutral[500] },
  tab: { light: teal, dark: darkTeal },
  keyboardToolbar: { lightBackground: teal, lightDisabled: darkTeal, lightPrimary: "#042d2f" },
  modal: "teal",
};
