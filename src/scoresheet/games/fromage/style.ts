/*
 * Sets the look of both cheese games: `brown` is complete, and `green` is a copy of it with other
 * accents. A change to `brown` therefore reaches both, except in what `green` names itself.
 */
import { c, colors, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * No heights are given for single rows, and `Labels.tsx` counts on that: it sizes everything from
 * the base height. Index 3 below is the fourth row, the last before the shared ones.
 */
export const brown: SpecificStyle = {
  widthFirstColumn: () => scale(65),
  heightExtraTop: scale(115),
  heightExtraBottom: scale(30),
  bottomOffset: 1.3,
  backgroundImageContentFit: "fill",
  thicknessThin: scale(0.5),
  thickness: scale(1),
  thicknessLarge: scale(1),
  shadowBorder: { top: 0.1, bottom: 0.1 },
  border: {
    ...columnLines("", "Thin"),
    playersLineBottom: true,
    scoreLinesHorizontalThin: true,
    // Between what each game has of its own and what both have.
    noScoreLinesHorizontalIndexes: [3],
    scoreLinesHorizontalLargeIndexes: [3],
    lastLineTop: true,
  },
  font: c.fontSourceSerif4Light.fontFamily,
  fontSigma: c.fontSourceSerif4Bold.fontFamily,
  fontFinalScore: c.fontSourceSerif4Bold.fontFamily,
  fontSizePlayersNames: () => 0.55,
  translateYPlayersNames: () => -0.02,
  fontSizeInputsPoints: () => 0.5,
  fontSizeFinalScore: () => 0.5,
  fontSizeLogo: 0.25,
  fontSizeSigma: 0.25,
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(6), paddingLeft: scale(6) }],
  // The cloth and the lines of the festival's tent.
  color1: { light: "#fafafa", dark: "#0a0a0a" },
  color2: { light: "#0a0a0a", dark: colors.dark.text },
  tab: { light: "#967353", dark: "#856149" },
  keyboardToolbar: { lightBackground: "#967353", lightDisabled: "#856149", lightPrimary: "#2d1e1b" },
  modal: "orange",
  backgroundColor: { scoreSheetStatic: { dark: "#00000044" } },
};

/**
 * The spread replaces whole entries and doesn't merge them, so `keyboardToolbar` has to name all
 * three of its colours again.
 */
export const green: SpecificStyle = {
  ...brown,
  tab: { light: "#7ea387", dark: "#4f7a5b" },
  keyboardToolbar: { lightBackground: "#7ea387", lightDisabled: "#4f7a5b", lightPrimary: "#121c16" },
};
