/*
 * Sets the look of a sheet with three line weights and with letters that shrink as more players
 * share the width.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * The lookup covers one and two players, and any other count falls through to the last value: 1
 * gives 0.55, 2 gives 0.5 and 4 gives 0.45.
 */
const points = (numberOfPlayers: number) => ({ 1: 0.55, 2: 0.5 })[numberOfPlayers] ?? 0.45;

/**
 * The tall extra strips at top and bottom leave room for the pictures that the Sheet component
 * draws there.
 */
export const style: SpecificStyle = {
  widthFirstColumn: () => scale(75),
  heightExtraTop: scale(40),
  heightExtraBottom: scale(65),
  bottomOffset: 1,
  thicknessThin: { light: scale(1.5), dark: scale(1) },
  thickness: { light: scale(2), dark: scale(1.5) },
  thicknessLarge: { light: scale(3), dark: scale(2) },
  border: {
    ...columnLines("Large", "Thin"),
    scoreLinesHorizontal: true,
  },
  minusKeyboardIndexLines: [2],
  font: c.fontGangOfThree.fontFamily,
  fontSigma: c.fontAlegreyaBold.fontFamily,
  fontSizeSigma: 0.45,
  // Names shrink faster than points: with two players they drop to 0.35 while the points stay at
  // 0.5.
  fontSizePlayersNames: (numberOfPlayers) => ({ 1: 0.55, 2: 0.35 })[numberOfPlayers] ?? 0.3,
  fontSizeInputsPoints: points,
  translateYInputsPoints: -0.03,
  fontSizeFinalScore: points,
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(4), paddingLeft: scale(4) }],
  borderColor: { light: "#000000a6" },
  textPlayersNames: { light: "#2badd4", dark: "#1d95bd" },
  textInputPoints: { light: "#000000bf" },
  textFinalScore: { light: "#ce504c", dark: "#ea827f" },
  logo: { light: "#000000a6", dark: "#ffffff77" },
  sigma: { light: "#000000a6" },
  tab: { light: "#ce504c", dark: "#a8312d" },
  keyboardToolbar: { lightBackground: "#ce504c", lightDisabled: "#a8312d", lightPrimary: "#3f1110" },
  modal: "red",
  backgroundColor: { scoreSheetStatic: { dark: "#00000044" } },
};
