/*
 * Lays one translucent veil over chosen zones, so the background picture shows through the whole
 * sheet. The veil's halves are also used apart: its light one for scoreSheetDynamic, its dark one
 * for scoreSheetStatic and gameStatusTemplate.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * Half-opaque white by day, about 27 % black at night.
 */
const veil = { light: "#ffffff80", dark: "#00000044" };
/**
 * Shared by names, points and final scores, which thus keep the same factor: 0.7 for one player,
 * 0.65 for more.
 */
const letters = (numberOfPlayers: number) => (numberOfPlayers === 1 ? 0.7 : 0.65);

export const style: SpecificStyle = {
  heightExtraTop: scale(80),
  heightExtraBottom: scale(110),
  shadowBorder: { top: 0.2, bottom: 0.25 },
  bottomOffset: 1.2,
  widthFirstColumn: () => scale(95),
  thickness: scale(1.5),
  thicknessThin: scale(1),
  border: {
    ...columnLines("", ""),
    playersLineBottom: true,
    scoreLinesHorizontalThin: true,
    lastLineTop: true,
  },
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
  fontSizePlayersNames: letters,
  // Negative values move the names up.
  translateYPlayersNames: () => -0.03,
  fontSizeInputsPoints: letters,
  fontSizeFinalScore: letters,
  font: c.fontDimbo.fontFamily,
  borderColor: { light: "#000000bf" },
  backgroundColor: {
    scoreSheetDynamic: { light: veil.light },
    scoreSheetStatic: { dark: veil.dark },
    gameStatusTemplate: { dark: veil.dark },
    extraScrollTopFirst: veil,
    playersLine: veil,
    oddScoreLines: veil,
    firstScoreColumn: veil,
    lastLineFirst: veil,
    extraScrollBottomFirst: veil,
  },
  refreshButton: { light: "#604433" },
  modal: "brown",
  tab: { light: "#9b7a4a", dark: "#8c6842" },
  keyboardToolbar: { lightBackground: "#9b7a4a", lightDisabled: "#8c6842", lightPrimary: "#2f1e19" },
};
