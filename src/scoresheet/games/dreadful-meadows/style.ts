/*
 * The look of the Dreadful Meadows sheet, with translucent colours over a background picture. Dark
 * violet backs the first column and the outer lines, a pale veil the players' points. The sheet
 * component reads several of these values back, such as the colour behind the names and the width
 * of the icons.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/** Of the pictures before the rows' texts. */
export const widthIcons = scale(40);

const deep = { light: "#1f1a4abf", dark: "#00000077" };
const pale = { light: "#ffffffbf", dark: "#40404077" };
const cyan = { light: "#9fe3f5e8" };
/**
 * Has to stay a six-digit hex colour, because an opacity is appended to it below: bf makes it 75
 * percent opaque, e8 about 91.
 */
const steel = "#3f6f94";
const magenta = "#d13a92";
const darkMagenta = "#b02a79";
/**
 * Returns a function of the number of players. ofOneOrMore(0.6, 0.45) gives 0.6 for a single
 * player and 0.45 for two or more, whose columns are narrower.
 */
const ofOneOrMore = (one: number, more: number) => (numberOfPlayers: number) =>
  numberOfPlayers === 1 ? one : more;

/**
 * In border the common column lines are spread first, so that playerLineVerticalFirst: false can
 * override them.
 */
export const style: SpecificStyle = {
  heightExtraTop: scale(80),
  heightExtraBottom: scale(140),
  bottomOffset: 1.45,
  widthFirstColumn: () => scale(150),
  thickness: scale(1.5),
  borderColor: cyan,
  border: {
    ...columnLines("", "", { bottom: false }),
    playerLineVerticalFirst: false,
    playersLineBottom: true,
    scoreLinesHorizontal: true,
    finalScoresBottom: true,
  },
  backgroundColor: {
    gameStatusTemplate: deep,
    playersLine: deep,
    firstScoreColumn: deep,
    lastLineFirst: deep,
    extraScrollTopFirst: deep,
    extraScrollBottomFirst: deep,
    extraScrollBottomOthers: deep,
    extraScrollTopOthers: pale,
    inputsPoints: pale,
    lastLineOthers: pale,
  },
  // Behind the players' names.
  color1: { light: `${steel}bf`, dark: "#40404077" },
  logo: cyan,
  textPlayersNames: { light: "#ffffffe8" },
  textInputPoints: { light: `${steel}e8` },
  sigma: cyan,
  textItems: cyan,
  textFinalScore: { light: "#1f1a4ae8" },
  modal: "blue",
  refreshButtonStyles: [c.justifyStart, { paddingTop: scale(3) }],
  translateYLogo: 0.12,
  refreshButton: { light: "#9fe3f5aa" },
  tab: { light: magenta, dark: darkMagenta },
  keyboardToolbar: { lightBackground: magenta, lightDisabled: darkMagenta, lightPrimary: "#3a0a28" },
  fontSizePlayersNames: ofOneOrMore(0.6, 0.45),
  fontSizeInputsPoints: ofOneOrMore(0.65, 0.6),
  fontSizeFinalScore: ofOneOrMore(0.65, 0.6),
  // The left padding equals the width of the pictures, which are laid over the row and would
  // otherwise cover the text. Of the column's 150 units, 107 remain for it.
  itemViewStyle: () => [c.itemsStart, { paddingLeft: widthIcons, paddingRight: scale(3) }],
  itemTextStyle: (heightLineBase) => ({ fontSize: 0.28 * heightLineBase, textAlign: "left" }),
  fontSizeLogo: 0.36,
  fontSizeSigma: 0.36,
  sigmaTextStyle: () => ({ textAlign: "right", paddingRight: scale(7) }),
  font: c.fontFreckleFace.fontFamily,
};
