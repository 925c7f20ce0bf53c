/*
 * Sets the measures, lines and colours of this game's sheet. Each row has a ground of its own,
 * matched to the items by position, and most dark grounds end in 88, an opacity of about 53
 * percent that lets the background show through. Font sizes are looked up by the number of
 * players, with a fallback for numbers not listed.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

/**
 * Shared by the strip above the scores and the first row, which therefore run into each other.
 */
const stone = { light: "#e2d7d4", dark: "#67534d88" };
/**
 * For the first and third of the three goal rows; the one between them has a deeper blue, so that
 * neighbours stay distinct.
 */
const goal = { light: "#d4ebf8", dark: "#174a6388" };
const lettering = { light: "#4f4e5b", dark: "#9190a0" };

/**
 * The colours in inOrder go by position, one for each of the eight items, so their order carries
 * meaning.
 */
export const style: SpecificStyle = {
  widthFirstColumn: () => scale(90),
  heightExtraBottom: scale(20),
  bottomOffset: 1,
  shadowBorder: { top: true, bottom: true },
  thickness: scale(1.5),
  thicknessLarge: scale(3),
  borderColor: { light: "#292300" },
  border: { playersLineBottomLarge: true, lastLineTopLarge: true },
  borderDashed: { ...columnLines("", ""), strokeDasharray: "2,2" },
  backgroundColor: {
    gameStatusTemplate: { dark: "#11111188" },
    playersLine: { light: "#fafafa", dark: "#11111188" },
    extraScrollTop: stone,
    ...inOrder("scoreLine", [
      stone,
      { light: "#fac4cb", dark: "#961b3e88" },
      goal,
      { light: "#c2dff1", dark: "#132b3e88" },
      goal,
      { light: "#eae4b8", dark: "#61402688" },
      { light: "#eaedf2", dark: "#2e303d88" },
      { light: "#dddee2", dark: "#1c1c1c88" },
    ]),
    lastLine: { light: "#ebecf2", dark: "#504f6088" },
  },
  font: c.fontGrenzeGotischBold.fontFamily,
  // One player gets 0.6, five get 0.4, and any number not listed 0.5.
  fontSizePlayersNames: (players) => ({ 1: 0.6, 5: 0.4 })[players] ?? 0.5,
  translateYPlayersNames: () => -0.06,
  // Differs from the names in having a step for two players as well: 0.65, 0.6, 0.45 for five, and
  // 0.55 for the rest.
  fontSizeInputsPoints: (players) => ({ 1: 0.65, 2: 0.6, 5: 0.45 })[players] ?? 0.55,
  translateYInputsPoints: -0.05,
  // In each case 0.05 above the inputs, so the total stands out whatever the number of players.
  fontSizeFinalScore: (players) => ({ 1: 0.7, 2: 0.65, 5: 0.5 })[players] ?? 0.6,
  translateYFinalScore: -0.1,
  logo: lettering,
  sigma: lettering,
  textPlayersNames: { light: "#3a3941" },
  textInputPoints: { light: "#000000a6" },
  textFinalScore: { light: "#000000bf" },
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(7), paddingLeft: scale(7) }],
  refreshButton: { light: "#9190a0", dark: twColors.neutral[600] },
  tab: { light: "#52448f", dark: "#42396d" },
  keyboardToolbar: { lightBackground: "#52448f", lightDisabled: "#42396d", lightPrimary: "#292343" },
  modal: "purple",
};
