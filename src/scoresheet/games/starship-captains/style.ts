/*
 * Gives the Template its measures, lines and colours for this game, and Sheet the values from
 * which it derives its trimmings. Lengths go through scale to suit the screen, while font sizes
 * depend on the number of players. The shifts of the pictures have to agree with the badges, which
 * take up the left corner of the last three rows.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const teal = "#029fb5";
const darkTeal = "#098195";
/**
 * Stands for both the secondary borders and color1, so the lines, bands, struts and badges look
 * like one piece, in the dark look too.
 */
const hull = "#025547";
const lettering = { light: "#00437c" };
/**
 * One player gets 0.45 and two get 0.4; any other number is not in the table and falls back to
 * 0.35. Inputs and final scores share it and so stay the same size.
 */
const points = (players: number) => ({ 1: 0.45, 2: 0.4 })[players] ?? 0.35;
/**
 * A transform moves only what is painted, so the picture's place in the layout stays the same.
 */
const moved = (translateX: number) => ({ transform: [{ translateX }] });
/** Beside the badges. */
const right = moved(scale(14.5));
/**
 * For the rows without a badge.
 */
const left = moved(-scale(5));

/**
 * The lines from columnLines are spread first, so an entry named after them wins over one of the
 * same name. The large thickness is also the unit for the gaps below the badges.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [1, 0, 1, 1, 1, 1, 1, 1, 1, 0.16],
  // The badges and the lines between the pictures are sized from the first column, so a new width
  // calls for another look at the shifts above.
  widthFirstColumn: () => scale(90),
  heightExtraTop: scale(17),
  heightExtraBottom: scale(40),
  bottomOffset: 1.1,
  thickness: scale(1.5),
  thicknessLarge: scale(3),
  borderColor: { light: teal, dark: teal },
  borderColorSecondary: { light: hull, dark: hull },
  border: {
    ...columnLines("", ""),
    playersTop: true,
    playersBottomLarge: true,
    inputsPointsHorizontal: true,
    noInputsPointsHorizontalIndexes: [0],
    finalScoresTop: true,
    finalScoresBottom: true,
  },
  backgroundColor: {
    screen: { dark: "#00000044" },
    playersLineEven: { light: "#95d3cd", dark: "#2c757233" },
    playersLineOdd: { light: "#a4dad7", dark: "#3e9c9a33" },
    extraScrollTopEvenGap: { light: "#c6e4d5", dark: "#c6e4d533" },
    extraScrollTopOddGap: { light: "#d9ede3", dark: "#d9ede333" },
    evenScoreColumns: { light: "#c6e4d5", dark: "#3d8c6f33" },
    oddScoreColumns: { light: "#d9ede3", dark: "#60a78e33" },
    lastLineEven: { light: "#e9f5ef", dark: "#23594833" },
    lastLineOdd: { light: "#fafafa", dark: "#336e5c33" },
  },
  // One for each item, in their order: the last three move right to make room for the badge.
  itemOtherStyles: () => [left, left, left, right, right, right],
  logoStyles: () => [c.itemsStart, c.justifyStart, { paddingTop: scale(0.5) }],
  sigmaStyles: () => [c.itemsStart, c.justifyEnd],
  font: c.fontOrbitronBlack.fontFamily,
  // A single player has a wide column to fill; from two players on the size stays at 0.3.
  fontSizePlayersNames: (players) => (players === 1 ? 0.45 : 0.3),
  translateYPlayersNames: () => -0.02,
  fontSizeInputsPoints: points,
  translateYInputsPoints: -0.025,
  fontSizeFinalScore: points,
  textPlayersNames: lettering,
  textInputPoints: { light: "#01606e" },
  textFinalScore: lettering,
  // Bands, struts and badges.
  color1: { light: hull, dark: hull },
  refreshButtonStyles: [c.justifyEnd, c.itemsEnd, { paddingBottom: scale(8), paddingRight: scale(17) }],
  refreshButton: { light: "#eb6f02dd" },
  tab: { light: teal, dark: darkTeal },
  keyboardToolbar: { lightBackground: teal, lightDisabled: darkTeal, lightPrimary: "#063946" },
  modal: "teal",
};
