/*
 * Sets the measures, fonts and colours of a full grid with a tall space above it for the title
 * picture. The terrains and the seat numbers take their color1 and font from here, and the two
 * sums get colours of their own.
 */
import { c, colors, scale, twColors } from "@/theme";
import { fullGrid } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const ink = { light: "#231f20" };
/**
 * Names, points and final scores share this size, which gives way only when five play.
 */
const letters = (numberOfPlayers: number) => (numberOfPlayers === 5 ? 0.6 : 0.65);

/** Of the sums in cells 6 and 11. */
const sums = new Map([
  [6, { light: "#3f2a46", dark: "#d3bcdd" }],
  [11, { light: "#974615", dark: "#fef3dd" }],
]);

export const style: SpecificStyle = {
  // The terrains' cells have no rows of their own.
  coeffsHeightLines: [1, 0, ...Array<number>(13).fill(1), ...Array<number>(5).fill(0), 1, 0],
  // The same for any number of players; TerrainLabel divides this width between number, picture
  // and arrows.
  widthFirstColumn: () => scale(112),
  heightExtraTop: scale(145),
  bottomOffset: 1.9,
  thickness: { light: scale(2), dark: scale(1.5) },
  border: { ...fullGrid, playersLineTop: true },
  font: c.fontArchivoCondensedBlack.fontFamily,
  fontSizeLogo: 0.45,
  // Clear of the sign that clears the sheet.
  translateYLogo: 0.1,
  fontSizeItems: 0.45,
  fontSizeSigma: 0.6,
  itemTextNumberOfLines: () => 1,
  itemViewStyle: () => ({ paddingLeft: scale(3), paddingRight: scale(3) }),
  fontSizePlayersNames: letters,
  fontSizeInputsPoints: letters,
  translateYInputsPoints: -0.04,
  fontSizeFinalScore: letters,
  translateYFinalScore: 0.02,
  // A cell that is not in sums gets an undefined colour here instead of an error.
  subtotalTextStyle: (cell, mode) => ({ color: sums.get(cell)?.[mode] }),
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(4), paddingLeft: scale(3) }],
  // The terrains' numbers and arrows, and the seats above the names.
  color1: { light: "#8a6635", dark: "#bc955f" },
  borderColor: { light: "#89552c" },
  logo: ink,
  textPlayersNames: { light: "#0a0a0a" },
  textItems: ink,
  textInputPoints: { light: "#0a0a0abf", dark: colors.dark.text },
  textInputPointsLine13: { light: "#3e6332", dark: "#a9d19c" },
  sigma: ink,
  refreshButton: { light: "#311c17" },
  tab: { light: "#662c89", dark: "#662c89" },
  keyboardToolbar: {
    lightBackground: "#662c89",
    lightDisabled: "#3f115a",
    lightPrimary: twColors.neutral[950],
  },
  modal: "purple",
  backgroundColor: {
    scoreSheetDynamic: { dark: "#00000044" },
    scoreLine7: { light: "#b393c0", dark: "#6e517899" },
    scoreLine12: { light: "#fce1ac", dark: "#f4901b99" },
    scoreLine13: { light: "#bfdcb5", dark: "#4c7d3c99" },
  },
};
