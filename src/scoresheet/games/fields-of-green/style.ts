/*
 * Defines the look of the base game and, by spreading it, that of the expansion. The expansion has
 * more rows of fields, so it replaces the heights, the first column's width and several letter
 * sizes. Row heights come from one helper, and its arguments have to agree with the grids of each
 * game.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * Takes turns with the paper colour from row to row, and lies behind the totals while paper lies
 * behind the names.
 */
const steel = { light: "#aeb0b3", dark: "#00000088" };
const paper = { light: "#fafafa", dark: "#00000055" };

/** Rows of several fields are higher, so that a thumb meets them. The fields have no rows of their own. */
const heights = (rowsOfFields: number, fields: number) => [
  ...[1, 0],
  ...[1, 1, 1, 1, 1],
  ...Array<number>(rowsOfFields).fill(1.5),
  ...Array<number>(fields).fill(0),
  ...[1, 0],
];

/**
 * Up to two players get 0.45, more get 0.38. In the base game the points and the sums of the rows
 * of fields both use it and so match.
 */
const points = (numberOfPlayers: number) => (numberOfPlayers <= 2 ? 0.45 : 0.38);

/**
 * One row of fields with six fields gives 16 values: names and gap, five plain rows, one of 1.5,
 * six zeros, then the total and a closing zero.
 */
export const base: SpecificStyle = {
  coeffsHeightLines: heights(1, 6),
  widthFirstColumn: () => scale(100),
  heightExtraTop: scale(40),
  heightExtraBottom: scale(80),
  bottomOffset: 0.92,
  thicknessThin: scale(0.5),
  thickness: scale(1.25),
  thicknessLarge: scale(2),
  shadowBorder: { top: true, bottom: 0.3 },
  border: {
    ...columnLines("Large", ""),
    playersLineBottomLarge: true,
    scoreLinesHorizontal: true,
    lastLineTop: true,
  },
  font: c.fontRobotoMedium.fontFamily,
  fontPlayersNames: c.fontRobotoSemiBold.fontFamily,
  fontLogo: c.fontRobotoBoldItalic.fontFamily,
  fontSigma: c.fontRobotoBoldItalic.fontFamily,
  fontInputsPoints: c.fontWalterTurncoat.fontFamily,
  // Handwriting would be too thin there.
  fontInputsArray: c.fontRobotoMedium.fontFamily,
  fontFinalScore: c.fontWalterTurncoat.fontFamily,
  fontSizePlayersNames: (numberOfPlayers) => ({ 1: 0.45, 2: 0.41, 3: 0.41 })[numberOfPlayers] ?? 0.4,
  translateYPlayersNames: () => -0.01,
  fontSizeInputsPoints: points,
  translateYInputsPoints: -0.02,
  fontSizeInputsArray: () => 0.3,
  fontSizeSubtotalParent: points,
  fontSizeFinalScore: (numberOfPlayers) => (numberOfPlayers <= 2 ? 0.45 : 0.4),
  fontSizeLogo: 0.32,
  // At a row height of 50 the letters measure 11.5 on lines of 13.5.
  itemTextStyle: (heightLineBase) => ({
    fontSize: 0.23 * heightLineBase,
    lineHeight: 0.27 * heightLineBase,
  }),
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(6), paddingLeft: scale(6) }],
  textInputPoints: { light: "#1d3470" },
  textFinalScore: { light: "#1d3470" },
  tab: { light: "#874419", dark: "#693516" },
  keyboardToolbar: { lightBackground: "#874419", lightDisabled: "#693516", lightPrimary: "#401d08" },
  modal: "green",
  backgroundColor: {
    gameStatusTemplate: { dark: "#00000055" },
    extraScrollTop: steel,
    playersLine: paper,
    evenScoreLines: steel,
    oddScoreLinesGap: paper,
    lastLine: steel,
  },
};

/**
 * The 14 fields are 6 + 4 + 4, from the three grids of the expansion. They need their zeros, or
 * the values for the total would land on the wrong lines.
 */
export const grandFair: SpecificStyle = {
  ...base,
  coeffsHeightLines: heights(3, 14),
  // Five players' fields need the room more than the labels do.
  widthFirstColumn: (numberOfPlayers) => scale(numberOfPlayers === 5 ? 90 : 100),
  heightExtraTop: 0,
  heightExtraBottom: scale(35),
  fontSizePlayersNames: (numberOfPlayers) =>
    ({ 1: 0.47, 2: 0.43, 3: 0.43, 4: 0.42 })[numberOfPlayers] ?? 0.38,
  // Five players have an entry of their own here and in the totals, so the fallback serves three
  // and four; for the names it is five who use the fallback.
  fontSizeInputsPoints: (numberOfPlayers) => ({ 1: 0.47, 2: 0.47, 5: 0.38 })[numberOfPlayers] ?? 0.4,
  fontSizeFinalScore: (numberOfPlayers) => ({ 1: 0.47, 2: 0.47, 5: 0.38 })[numberOfPlayers] ?? 0.42,
};
