/*
 * Sets the measures, lines and colours of the wild-space sheet. One translucent pair tints the
 * names, scores, total and top band alike. Lines come in two colours, split between border and
 * borderSecondary.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * Opacity 0.6 in light mode and 0.8 in dark.
 */
const tile = { light: "#fafafa99", dark: "#404040cc" };
const navy = { light: "#2c4354" };

/**
 * The top band's line between players is switched off in border, after the spread that might set
 * it, and on in borderSecondary, so it takes the secondary colour. Row 0 is exempt from the
 * horizontal lines of both columns.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [1.1, 0, 1, 1, 1, 1, 1, 1, 0],
  heightExtraTop: scale(18),
  heightExtraBottom: scale(36),
  itemsTranslateX: -0.005,
  bottomOffset: 0.9,
  thickness: scale(3),
  borderColor: { light: "#2c4354", dark: twColors.neutral[900] },
  borderColorSecondary: { light: "#7c8190", dark: twColors.neutral[800] },
  border: {
    ...columnLines("", ""),
    extraScrollTopVerticalOthers: false,
    playersTop: true,
    playersLineBottom: true,
    firstColumnHorizontal: true,
    noFirstColumnHorizontalIndexes: [0],
    noInputsPointsHorizontalIndexes: [0],
    lastLineTop: true,
    lastLineBottom: true,
  },
  borderSecondary: {
    inputsPointsHorizontal: true,
    scoreLinesVerticalOthers: true,
    extraScrollTopVerticalOthers: true,
  },
  backgroundColor: { extraScrollTop: tile, playersLineOthers: tile, scoreLines: tile, lastLine: tile },
  modal: "blue",
  refreshButton: { light: "#cbe4ec" },
  tab: { light: "#cb4a63", dark: "#a62a45" },
  keyboardToolbar: { lightBackground: "#cb4a63", lightDisabled: "#a62a45", lightPrimary: "#420f1c" },
  textInputPoints: { light: "#3d83a0" },
  sigma: navy,
  textFinalScore: navy,
  textPlayersNames: navy,
  font: c.fontOrbitronBlack.fontFamily,
  // Fixed, whatever the number of players; points and totals follow the same pattern with 0.35 and
  // 0.38.
  fontSizePlayersNames: () => 0.28,
  translateYPlayersNames: () => -0.02,
  fontSizeInputsPoints: () => 0.35,
  translateYInputsPoints: -0.02,
  fontSizeFinalScore: () => 0.38,
  translateYFinalScore: -0.02,
};
