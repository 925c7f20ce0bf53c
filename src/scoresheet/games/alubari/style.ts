/*
 * Sets the measures and colours for seven rows with a gap beside each player's cells. The sheet
 * component reads the gap, the thickness and the numbered colours from here to place its double
 * lines and plates.
 */
import { c, scale } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

/** Behind names, points and totals. */
export const paper = { light: "#fafafa", dark: "#0a0a0a88" };

/**
 * `gapHorizontal` has to leave room for the second line, which the sheet draws outside the first
 * one and within the same column. `color1` fills the name and total outlines with the same `paper`
 * as the points.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [1, 0, 1, 1, 1, 1, 1, 1, 1, 1, 0.25],
  bottomOffset: 0.9,
  gapHorizontal: scale(7),
  itemsTranslateX: -0.015,
  backgroundColor: { extraScrollTopOthers: paper, inputsPoints: paper },
  color1: paper,
  // Behind the pictures; two rows stand out.
  color2: { light: "#fafafa", dark: "#52525288" },
  color3: { light: "#546e8e", dark: "#546e8e88" },
  borderColor: { light: "#629784ff", dark: "#629784ff" },
  borderColorSecondary: { light: "#b3b3b3", dark: "#737373" },
  border: { playersBottom: true },
  thickness: scale(1.5),
  modal: "yellow",
  refreshButton: { light: "#7a810a" },
  textPlayersNames: { light: "#a67102", dark: "#edc700dd" },
  textInputPoints: { light: "#4d4d4d" },
  tab: { light: "#d19d00", dark: "#a67102" },
  keyboardToolbar: { lightBackground: "#d19d00", lightDisabled: "#a67102", lightPrimary: "#442504" },
  font: c.fontCinzel.fontFamily,
  // Three and four players are not listed and take 0.3, between the 0.35 for two and the 0.2 for
  // five.
  fontSizePlayersNames: (numberOfPlayers) => ({ 1: 0.7, 2: 0.35, 5: 0.2 })[numberOfPlayers] ?? 0.3,
  translateYPlayersNames: () => 0.015,
  // Falls step by step from 0.5 for one player to 0.25 for five; other counts take 0.38.
  fontSizeInputsPoints: (numberOfPlayers) =>
    ({ 1: 0.5, 2: 0.45, 3: 0.4, 4: 0.3, 5: 0.25 })[numberOfPlayers] ?? 0.38,
  fontSizeFinalScore: (numberOfPlayers) =>
    ({ 1: 0.55, 2: 0.5, 3: 0.45, 4: 0.35, 5: 0.25 })[numberOfPlayers] ?? 0.42,
  translateYFinalScore: 0.03,
};
