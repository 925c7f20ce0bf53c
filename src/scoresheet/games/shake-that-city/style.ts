/*
 * Sets the measures and colours of one sheet, built around a list of six colours that is handed
 * out in row order. The header and the last line share the same pairs, dark ground in the first
 * column and pale ground in the others, and the scroll area past the lower end repeats them so
 * that the colour runs on when the sheet is pulled.
 */
import { c, colors, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

/** Of the cubes. */
const cubes = [
  { light: "#e82534", dark: "#c21320cc" },
  { light: "#61ccf1", dark: "#19abdecc" },
  { light: "#231f20", dark: "#231f20cc" },
  { light: "#9ed62c", dark: "#89c022cc" },
  { light: "#c1c0bb", dark: "#a09e97cc" },
  { light: "#f4c809", dark: "#f4c809cc" },
];

/**
 * In dark mode both grounds are black with an alpha, `88` about 53 percent and `55` about 33
 * percent, so the backdrop shows through and the first column stays the darker one.
 */
const asphalt = { light: "#231f20", dark: "#00000088" };
const concrete = { light: "#deddde", dark: "#00000055" };
const white = { light: colors.light.textWhite, dark: colors.dark.textWhite };
const ink = { light: "#231f20" };

/**
 * In `border` the spread of `columnLines` comes first, so that a key written after it wins. In
 * `backgroundColor` the first of the `cubes` also fills the space above the first column, which
 * continues the top row's colour upwards.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [0.5, 0, 1, 1, 1, 1, 1, 1, 0.5, 0],
  // Follows the height of the names' row instead of a fixed length: a row 40 high gives a first
  // column 80 wide. The first argument is not used.
  widthFirstColumn: (_, heightPlayerLine) => 2 * heightPlayerLine,
  heightExtraTop: scale(50),
  heightExtraBottom: scale(85),
  bottomOffset: 0.95,
  darkHeaderShadow: true,
  shadowBorder: { top: true, bottom: true },
  thickness: scale(1.5),
  border: {
    ...columnLines("", ""),
    playersLineBottom: true,
    inputsPointsHorizontal: true,
    noInputsPointsHorizontalIndexes: [0],
    finalScoresTop: true,
  },
  backgroundColor: {
    gameStatusTemplate: { dark: asphalt.dark },
    scrollView: { light: "#fafafa", dark: "#00000033" },
    playersLineFirst: asphalt,
    playersLineOthers: concrete,
    extraScrollTopFirst: cubes[0],
    extraScrollTopOthers: { light: "#fafafa" },
    ...inOrder("firstScoreColumnLine", cubes),
    lastLineFirst: asphalt,
    lastLineOthers: concrete,
    extraScrollBottomFirst: asphalt,
    extraScrollBottomOthers: concrete,
  },
  modal: "red",
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(4), paddingLeft: scale(4) }],
  logo: white,
  textPlayersNames: ink,
  textInputPoints: { light: `${ink.light}88` },
  sigma: white,
  textFinalScore: ink,
  tab: { light: "#d70100", dark: "#b10403" },
  keyboardToolbar: { lightBackground: "#d70100", lightDisabled: "#b10403", lightPrimary: "#500000" },
  font: c.fontTitanOne.fontFamily,
  fontSizePlayersNames: () => 0.65,
  translateYPlayersNames: () => -0.05,
  fontSizeInputsPoints: () => 0.37,
  fontSizeFinalScore: () => 0.65,
};
