/*
 * Sets the look of the sheet: a yellow first column beside paper-coloured points, with an open gap
 * above the totals. The gap is the row numbered by spacer, which is left out of the backgrounds
 * and the vertical rules alike, so that the totals stand apart as a block.
 */
import { c, colors, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const teal = "#4d7a7b";
const darkTeal = "#3d6364";
/**
 * In dark mode the yellow is partly transparent, 60% for the rows (99) and about 53% for the
 * totals (88); in light mode both are opaque.
 */
const yellow = { light: "#fcb515", dark: "#fcb51599" };
const yellowOfTotals = { light: "#fcb515", dark: "#fcb51588" };
const paper = { light: "#fafafa", dark: "#00000033" };
const sheet = { light: colors.light.background };

/** Between the points and their total. */
const spacer = 7;

/**
 * The two border sets share out the first column's horizontal rules. The main colour is left only
 * at index 7, the upper edge of the spacer, and the secondary one at 1 to 6, between the pictures.
 * Index 0 is skipped by both, as playersLineBottom already draws a rule there.
 */
export const style: SpecificStyle = {
  bottomOffset: 0.9,
  darkHeaderShadow: true,
  heightExtraTop: scale(80),
  heightExtraBottom: scale(20),
  coeffsHeightLines: [0.8, 0, 1, 1, 1, 1, 1, 1, 1, 0.2, 1, 0],
  widthFirstColumn: () => scale(80),
  backgroundColor: {
    screen: { dark: "#00000033" },
    extraScrollTop: sheet,
    scrollView: sheet,
    extraScrollTopFirst: yellow,
    firstScoreColumn: yellow,
    noBackgroundFirstScoreColumn: [spacer],
    lastLineFirst: yellowOfTotals,
    extraScrollBottomFirst: yellowOfTotals,
    extraScrollTopOthers: paper,
    playersLineOthers: paper,
    inputsPoints: paper,
    noBackgroundInputsPoints: [spacer],
    lastLineOthers: paper,
    extraScrollBottomOthers: paper,
  },
  thickness: scale(1),
  borderColor: { light: "#00000080" },
  border: {
    ...columnLines("", ""),
    playersTop: true,
    playersLineBottom: true,
    firstColumnHorizontal: true,
    noFirstColumnHorizontalIndexes: [0, 1, 2, 3, 4, 5, 6],
    inputsPointsHorizontal: true,
    noInputsPointsHorizontalIndexes: [0],
    noScoreLinesVerticalFirstIndexes: [spacer],
    noScoreLinesVerticalOthersIndexes: [spacer],
    lastLineTop: true,
    lastLineBottom: true,
  },
  borderColorSecondary: { light: "#fffce9" },
  borderSecondary: { firstColumnHorizontal: true, noFirstColumnHorizontalIndexes: [0, spacer] },
  refreshButton: { light: "#fcb51588" },
  modal: "orange",
  textPlayersNames: { light: teal, dark: teal },
  textInputPoints: { light: "#000000bf" },
  sigma: { light: "#231f20" },
  tab: { light: teal, dark: darkTeal },
  keyboardToolbar: { lightBackground: teal, lightDisabled: darkTeal, lightPrimary: "#131f20" },
  font: c.fontDimbo.fontFamily,
  fontSizePlayersNames: () => 0.75,
  fontSizeInputsPoints: () => 0.65,
  fontSizeSigma: 0.4,
  fontSizeFinalScore: () => 0.65,
};
