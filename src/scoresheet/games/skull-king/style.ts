/*
 * Sets the measures and colours of a sheet with ten rows and a very narrow first column. Several
 * colours are given for one mode only, and `gold` is completed with a dark value where the refresh
 * button needs one. `color8` is read by the sheet's first column for the outline of the card and
 * its digits.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const { red } = twColors;

const gold = { light: "#c8962a" };
const leather = { light: "#59351d", dark: "#00000088" };
const darkLeather = { light: "#391e0f", dark: "#00000044" };

/**
 * The ten entries of 1 are the ten rounds, numbered from 0, so index 9 in
 * `noScoreLinesHorizontalIndexes` is the last of them.
 */
export const style: SpecificStyle = {
  // The running totals stand in the rows: there is no line for them below.
  coeffsHeightLines: [0.5, 0, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 0, 0],
  // Together with `fontSizeItems` this limits the round numbers: 0.75 of 25 is 18.75.
  widthFirstColumn: () => scale(25),
  bottomOffset: 0.9,
  shadowBorder: { top: 0.5 },
  thickness: scale(1),
  thicknessLarge: scale(1.25),
  borderColor: { light: "#391e0f" },
  border: {
    ...columnLines("", "Large"),
    playersLineBottomLarge: true,
    scoreLinesHorizontalLarge: true,
    noScoreLinesHorizontalIndexes: [9],
  },
  borderDashed: { strokeDasharray: "3 3" },
  backgroundColor: {
    scoreSheetStatic: { dark: "#00000033" },
    scoreSheetDynamic: { light: leather.light },
    gameStatus: { light: leather.light },
    playersLine: leather,
    playersLineOthers: leather,
    extraScrollTopFirst: darkLeather,
    firstScoreColumn: darkLeather,
    extraScrollBottomFirst: { light: darkLeather.light, dark: "#00000033" },
  },
  font: c.fontGoodBrush.fontFamily,
  // Shrinks step by step from five players on, 0.75 down to 0.6 for eight; any count not listed
  // gets 0.8, which is meant for one to four.
  fontSizePlayersNames: (players) => ({ 5: 0.75, 6: 0.7, 7: 0.65, 8: 0.6 })[players] ?? 0.8,
  translateYPlayersNames: (players) => (players > 4 ? 0 : -0.04),
  fontSizeItems: 0.75,
  // Faint enough for the icon upon it.
  logo: { light: "#391e0f", dark: twColors.neutral[700] },
  textPlayersNames: gold,
  textItems: gold,
  // The cards of a round.
  color8: { light: "#eddd9b", dark: twColors.neutral[400] },
  refreshButtonStyles: { paddingBottom: scale(9) },
  refreshButton: { ...gold, dark: twColors.neutral[200] },
  tab: { light: red[700], dark: red[800] },
  keyboardToolbar: { lightBackground: red[700], lightDisabled: red[800], lightPrimary: red[950] },
  modal: "red",
};
