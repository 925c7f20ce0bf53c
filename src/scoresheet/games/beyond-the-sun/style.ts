/*
 * Styles a sheet in which thin gaps part the scoring rows. Heights and the places without vertical
 * lines are derived from the row list, so they follow when rows are added or removed. Most dark
 * colours are left out of the letters and lines here; only some zones name both modes.
 */
import { c, colors, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { gaps, rowsWithGaps } from "./rows";

/**
 * Nearly white by day, and at night a third of black, which lets the background through.
 */
const card = { light: "#fafafa", dark: "#00000055" };

/**
 * Index 18 is written by hand: it is the row of event cards, tenth in the list, so 2 × 9. A row
 * inserted before it shifts that place. In the heights, the last gap is cut off by slice and
 * replaced by 0.22, twice the usual 0.11, so the 22 entries still have one value each.
 */
export const style: SpecificStyle = {
  minusKeyboardIndexLines: [18],
  coeffsHeightLines: [0.6, 0.11, ...rowsWithGaps.slice(0, -1).map((row) => (row ? 1 : 0.11)), 0.22, 1, 0],
  bottomOffset: 1.3,
  // Wide enough for labels of words and glyphs; RowLabel limits its letters by this width.
  widthFirstColumn: () => scale(160),
  darkHeaderShadow: true,
  heightExtraBottom: scale(18),
  backgroundColor: { playersLineOthers: card, inputsPointsEven: card, lastLineOthers: card },
  // The drawings, the ground of technologies and discs, that of the cube.
  color1: { light: "#231f20", dark: colors.dark.text },
  color2: { light: "#cfcece", dark: "#000000cc" },
  color3: { light: "#c0c1be", dark: "#000000aa" },
  borderColor: { light: "#322f3c" },
  thickness: scale(1.25),
  border: {
    ...columnLines("", "", { top: false, bottom: false }),
    noScoreLinesVerticalFirstIndexes: gaps,
    noScoreLinesVerticalOthersIndexes: gaps,
    playersTop: true,
    playersBottom: true,
    inputsPointsHorizontal: true,
    finalScoresTop: true,
    finalScoresBottom: true,
  },
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingLeft: scale(6.5) }],
  refreshButton: { light: "#bd555ddd", dark: twColors.neutral[400] },
  modal: "red",
  // Lifts the logo by 4 % of the line: 2 for a height of 50.
  logoStyles: (heightPlayerLine) => ({ transform: [{ translateY: -0.04 * heightPlayerLine }] }),
  fontSizePlayersNames: () => 0.6,
  translateYPlayersNames: () => -0.04,
  // 0.5 for one or two players, 0.46 from three on.
  fontSizeInputsPoints: (numberOfPlayers) => ({ 1: 0.5, 2: 0.5 })[numberOfPlayers] ?? 0.46,
  translateYInputsPoints: -0.03,
  fontSizeSigma: 0.35,
  sigmaTextStyle: () => [c.textRight, { paddingHorizontal: scale(8) }],
  // Drops more sharply than the points, from 0.55 to 0.42 at three players.
  fontSizeFinalScore: (numberOfPlayers) => ({ 1: 0.55, 2: 0.55 })[numberOfPlayers] ?? 0.42,
  translateYFinalScore: -0.02,
  textPlayersNames: { light: "#bd555d", dark: "#bd555d" },
  textItems: { light: "#231f20" },
  textInputPoints: { light: "#231f20bf" },
  sigma: { light: "#231f20" },
  textFinalScore: { light: "#231f20" },
  tab: { light: "#bd555d", dark: "#993741" },
  keyboardToolbar: { lightBackground: "#bd555d", lightDisabled: "#993741", lightPrimary: "#3d141a" },
  font: c.fontRobotoMedium.fontFamily,
  fontPlayersNames: c.fontOrbitronBold.fontFamily,
  fontInputsPoints: c.fontOrbitronBold.fontFamily,
  fontFinalScore: c.fontOrbitronBold.fontFamily,
  fontSigma: c.fontRobotoSemiBoldItalic.fontFamily,
};
