/*
 * Sets the look of a sheet drawn on squared paper, in brick and orange. Row backgrounds are partly
 * transparent so that the squares drawn behind them stay visible; solid colours there would hide
 * the paper.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const brick = "#a53f2b";
const darkBrick = "#7f2d1d";
const orange = "#e98a35";
const paper = { light: "#eddfbf", dark: "#ffffff33" };

/**
 * SquaredPaper draws its lines in color1, so that colour has to stand out from the paper but stay
 * weaker than the borders.
 */
export const style: SpecificStyle = {
  // Glory of a whole game.
  threeDigitsInputPointsIndexLines: [0],
  bottomOffset: 0.95,
  shadowBorder: { top: true, bottom: true },
  heightExtraBottom: scale(48),
  backgroundColor: {
    screen: { light: orange, dark: "#00000055" },
    gameStatusTemplate: { dark: "#ffffff33" },
    playersLine: paper,
    scrollView: paper,
    extraScrollTop: { light: "#ffffff55" },
    evenScoreLines: { light: "#ffffff55", dark: "#00000055" },
    oddScoreLines: { light: "#ffffff99", dark: "#00000033" },
  },
  borderColor: { light: brick, dark: "#000000" },
  // The squares.
  color1: { light: "#dccaa0", dark: twColors.neutral[700] },
  thicknessThin: scale(1.5),
  thickness: scale(2),
  thicknessLarge: scale(3),
  border: {
    ...columnLines("Double", ""),
    playersLineBottomLarge: true,
    scoreLinesHorizontalThin: true,
    lastLineTopLarge: true,
  },
  refreshButtonStyles: [c.justifyStart, { paddingTop: scale(4) }],
  refreshButton: { light: "#bf5b3c" },
  modal: "orange",
  sigma: { light: "#bf5b3c" },
  tab: { light: brick, dark: darkBrick },
  keyboardToolbar: { lightBackground: orange, lightDisabled: "#cf6f1c", lightPrimary: "#2f1408" },
  font: c.fontGoodBrush.fontFamily,
  // A square is a third of the player line, so the first column is six squares wide and its edge
  // falls on a line of the paper: a height of 60 gives 120, with squares of 20.
  widthFirstColumn: (_, heightPlayerLine) => 2 * heightPlayerLine,
  fontSizePlayersNames: () => 0.5,
  fontSizeInputsPoints: () => 0.6,
  fontSizeFinalScore: () => 0.65,
};
