/*
 * Sets the measures, lines and colours of a sheet on which banners take the place of some column
 * lines. In border, the two undefined entries follow the spread and so clear whatever columnLines
 * set under those names, and a thin line is asked for instead.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * Opacity is appended to these as two hex digits below, so they have to be plain six-digit hex
 * colours.
 */
const { neutral } = twColors;
/** Over every other row. */
const veil = { light: `${neutral[50]}aa`, dark: `${neutral[950]}55` };

export const style: SpecificStyle = {
  // A single player leaves room for a wider first column.
  widthFirstColumn: (numberOfPlayers) => scale(numberOfPlayers === 1 ? 120 : 90),
  heightExtraTop: scale(12),
  bottomOffset: 1,
  // Many stations and citizens, times six.
  threeDigitsInputPointsIndexLines: [6],
  thickness: scale(1.5),
  thicknessThin: scale(1),
  border: {
    ...columnLines("", ""),
    playerLineVerticalFirst: undefined,
    playerLineVerticalOthers: undefined,
    playerLineVerticalFirstThin: true,
    scoreLinesHorizontalThin: true,
    lastLineTop: true,
  },
  font: c.fontGoodBrush.fontFamily,
  // A lone name is written larger, and the shift below moves with it, so the two belong together.
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.65 : 0.5),
  translateYPlayersNames: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.02 : 0),
  translateYFinalScore: -0.07,
  borderColor: { light: `${neutral[950]}88` },
  textPlayersNames: { light: neutral[50], dark: neutral[50] },
  textInputPoints: { light: `${neutral[950]}bf` },
  refreshButton: { light: "#b17c5e" },
  tab: { light: "#116c79", dark: "#125460" },
  keyboardToolbar: { lightBackground: "#116c79", lightDisabled: "#063c46", lightPrimary: neutral[50] },
  modal: "teal",
  backgroundColor: {
    scrollView: { dark: veil.dark },
    extraScrollTop: veil,
    evenScoreLinesGap: veil,
    lastLine: veil,
  },
};
