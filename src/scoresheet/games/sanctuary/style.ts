/*
 * Lays one half-transparent veil over the header, the rows and the totals, so that the background
 * shows through, and draws thin lines between the rows with thicker ones around them. Only the
 * eighth line has a different tint.
 */
import { c, colors, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * The last two hex digits are the opacity: 80 is 128 of 255, about half.
 */
const veil = { light: "#f9f9f980", dark: "#11111180" };

export const style: SpecificStyle = {
  // Ignores the number of players, so the points columns share what the fixed width leaves.
  widthFirstColumn: () => scale(90),
  heightExtraBottom: scale(20),
  bottomOffset: 1,
  thickness: scale(1.5),
  thicknessLarge: scale(3),
  border: {
    ...columnLines("", ""),
    playersLineTop: true,
    playersLineBottomLarge: true,
    scoreLinesHorizontal: true,
    lastLineTopLarge: true,
    lastLineBottom: true,
  },
  backgroundColor: {
    playersLine: veil,
    extraScrollTop: veil,
    scoreLines: veil,
    scoreLine8: { light: "#cccccc80", dark: "#00000080" },
    lastLine: veil,
  },
  modal: "teal",
  refreshButtonStyles: [c.justifyStart, { paddingTop: scale(7) }],
  refreshButton: { light: "#22aaaa" },
  textPlayersNames: { light: "#184749", dark: "#36a0a4" },
  textInputPoints: { light: "#1a1a1abf" },
  textFinalScore: { light: "#1a1a1a" },
  sigma: { light: "#1a1a1a", dark: colors.dark.text },
  tab: { light: "#76c464", dark: "#52a83f" },
  keyboardToolbar: { lightBackground: "#76c464", lightDisabled: "#52a83f", lightPrimary: "#10270c" },
  font: c.fontMontserrat.fontFamily,
  // A single player gets larger names and five players smaller ones; two, three and four share
  // 0.38.
  fontSizePlayersNames: (numberOfPlayers) => ({ 1: 0.5, 5: 0.3 })[numberOfPlayers] ?? 0.38,
  fontSizeInputsPoints: (numberOfPlayers) => ({ 1: 0.45, 5: 0.35 })[numberOfPlayers] ?? 0.4,
  fontSizeFinalScore: (numberOfPlayers) => ({ 1: 0.5, 5: 0.4 })[numberOfPlayers] ?? 0.45,
};
