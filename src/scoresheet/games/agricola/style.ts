/*
 * Derives the look of a sheet from its groups of rows, so that another variant needs only other
 * groups. The groups decide how many height coefficients there are and which lines between rows
 * are left out. labelStyle is exported so that a variant can replace the default share of 0.3 with
 * its own.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/** Lines of a label stand close; on a low window its letters stay as large as their row allows. */
export const labelStyle = (share: number) => (heightLineBase: number) => {
  const fontSize = Math.max(share * heightLineBase, scale(11));
  return { fontSize, lineHeight: 1.03 * fontSize };
};

/** No line under a row that another of its group follows. */
const linesSkipped = (groups: string[][]) =>
  groups
    .flatMap((group) => group.map((_, index) => index < group.length - 1))
    .flatMap((goesOn, row) => (goesOn ? row : []));

/**
 * The lines to skip follow from the group sizes. Groups of 2, 2 and 3 rows make rows 0, 2, 4 and 5
 * go on, so lines remain only under rows 1, 3 and 6.
 */
export function agricolaStyle(groups: string[][]): SpecificStyle {
  // The height coefficients below need two entries per label, a one for its count and a zero for
  // its points, between two fixed entries at each end. Fifteen labels make 34 entries. A wrong
  // number would shift the heights of the lines after it.
  const rows = groups.flat();
  return {
    lowestRow: scale(19),
    heightExtraBottom: scale(20),
    shadowBorder: { top: true, bottom: true },
    bottomOffset: 1.6,
    // Behind the counts come the points, which have no rows of their own.
    coeffsHeightLines: [1, 0, ...rows.map(() => 1), ...rows.map(() => 0), 1, 0],
    widthFirstColumn: () => scale(100),
    thicknessThin: { light: scale(1.25), dark: scale(0.5) },
    thickness: { light: scale(2), dark: scale(1.5) },
    borderColor: { light: "#171717ff" },
    border: {
      ...columnLines("", ""),
      playersLineBottom: true,
      scoreLinesHorizontalThin: true,
      noScoreLinesHorizontalIndexes: linesSkipped(groups),
      lastLineTop: true,
    },
    backgroundColor: {
      gameStatusTemplate: { dark: "#0a0a0aaa" },
      playersLineFirst: { light: "#171717ff", dark: "#0a0a0aaa" },
      playersLineOthers: { light: "#fafafa", dark: "#0a0a0a88" },
      scrollView: { light: "#fafafa", dark: "#0a0a0a55" },
      extraScrollTopFirst: { light: "#d4d4d4", dark: "#0a0a0abb" },
      extraScrollTop: { dark: "#26262668" },
      evenScoreLines: { light: "#d4d4d4", dark: "#0a0a0aaa" },
      oddScoreLines: { light: "#e5e5e5", dark: "#0a0a0a33" },
      lastLineFirst: { light: "#171717ff", dark: "#0a0a0aaa" },
      lastLine: { light: "#fafafa", dark: "#0a0a0a88" },
      extraScrollBottomFirst: { light: "#171717ff", dark: "#0a0a0a88" },
    },
    // The halves of a cell: what is counted, its points in even and in odd rows, and their digits.
    color1: { light: "#fafafa", dark: "#40404055" },
    color2: { light: "#d4d4d4", dark: "#0a0a0aaa" },
    color3: { light: "#e5e5e5", dark: "#0a0a0a55" },
    color4: { light: "#262626", dark: "#d4d4d4" },
    modal: "orange",
    refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(2) }],
    logo: { light: "#fafafa" },
    textPlayersNames: { light: "#171717" },
    textItems: { light: "#171717" },
    textInputPoints: { light: "#737373" },
    sigma: { light: "#fafafa" },
    tab: { light: "#bab55f", dark: "#b0a250" },
    keyboardToolbar: { lightBackground: "#bab55f", lightDisabled: "#b0a250", lightPrimary: "#322616" },
    fontSizeLogo: 0.5,
    // Names keep 0.7 up to four players and shrink only for 5 and 6, where the columns are
    // narrower.
    fontSizePlayersNames: (numberOfPlayers) => ({ 5: 0.6, 6: 0.55 })[numberOfPlayers] ?? 0.7,
    translateYPlayersNames: () => -0.04,
    // A single player's wide column has room for larger digits.
    fontSizeInputsPoints: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.55 : 0.45),
    fontSizeSigma: 0.5,
    // Any count from 4 up falls back to 0.55.
    fontSizeFinalScore: (numberOfPlayers) => ({ 1: 0.65, 2: 0.65, 3: 0.6 })[numberOfPlayers] ?? 0.55,
    itemTextStyle: labelStyle(0.3),
    font: c.fontEBGaramondSemiBold.fontFamily,
    fontPlayersNames: c.fontEBGaramondExtraBold.fontFamily,
    fontInputsPoints: c.fontEBGaramondExtraBold.fontFamily,
    fontFinalScore: c.fontEBGaramondExtraBold.fontFamily,
    fontSigma: c.fontEBGaramondExtraBold.fontFamily,
  };
}
