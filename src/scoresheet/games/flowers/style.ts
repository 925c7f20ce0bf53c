/*
 * Sets the sizes, lines and colours of the flowers sheet, mostly near-black on the background
 * picture. Many colours are given for light mode alone.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const { neutral } = twColors;

/**
 * One pair for the status bar and the extra top, so that both have the same ground.
 */
const earth = { light: neutral[900], dark: neutral[950] };

/**
 * The first two heights come before the rows; then follow six rows and the line of totals, all at
 * 1. `itemColorSvg` goes by row, so its four empty entries have to stay between the first drawing
 * and the last.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [0.82, 0, 1, 1, 1, 1, 1, 1, 1, 0],
  heightExtraTop: scale(40),
  bottomOffset: 0.8,
  thickness: { light: scale(1.5), dark: scale(1) },
  thicknessLarge: { light: scale(3), dark: scale(2) },
  border: {
    ...columnLines("", ""),
    playersLineBottomLarge: true,
    scoreLinesHorizontal: true,
    lastLineTopLarge: true,
  },
  font: c.fontChewy.fontFamily,
  // The number of players is passed in but makes no difference here.
  fontSizePlayersNames: () => 0.6,
  translateYPlayersNames: () => -0.03,
  fontSizeInputsPoints: () => 0.45,
  translateYInputsPoints: -0.02,
  fontSizeFinalScore: () => 0.5,
  translateYFinalScore: 0.03,
  refreshButtonStyles: [c.justifyStart, { paddingTop: scale(8) }],
  sigmaImageStyles: { transform: [{ translateY: scale(3) }] },
  borderColor: { light: neutral[900] },
  textPlayersNames: { light: neutral[900] },
  sigma: { light: neutral[900] },
  textFinalScore: { light: neutral[900] },
  textInputPoints: { light: "#1b145c", dark: "#6b65ed88" },
  textInputPointsLine1: { light: "#ff0100", dark: "#ff585788" },
  itemColorSvg: [
    { light: "#69397b", dark: "#a97fbb" },
    ...Array<undefined>(4).fill(undefined),
    { light: "#2e2d30", dark: "#bcbabf" },
  ],
  refreshButton: { light: neutral[400] },
  tab: { light: "#e84741", dark: "#d6322c" },
  keyboardToolbar: { lightBackground: "#e84741", lightDisabled: "#d6322c", lightPrimary: "#430e0c" },
  modal: "red",
  backgroundColor: {
    extraTop: earth,
    statusBar: earth,
    lastLine: { light: `${neutral[950]}0f` },
  },
};
