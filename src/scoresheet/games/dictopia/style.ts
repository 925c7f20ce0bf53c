/*
 * Gives the sheet greys from one palette, translucent washes and red controls. Line heights go by
 * position, letter sizes by the number of players. The players line, the rows and the last line
 * share one `wash`, so they change together.
 */
import { c, scale, twColors } from "@/theme";
import { fullGrid } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * The keys are shades, darker as the number grows.
 */
const { 200: lightGrey, 700: grey, 800: darkGrey, 900: print, 950: black } = twColors.neutral;
/**
 * The alpha `80` is about half opaque, `47` (71 of 255) about 28%.
 */
const wash = { light: "#ffffff80", dark: "#ffffff47" };
const red = "#b3261e";
const darkRed = "#8a1c16";

/** The more players, the smaller their letters. */
const letters =
  (upToFour: number, ...more: number[]) =>
  (numberOfPlayers: number) =>
    more[numberOfPlayers - 5] ?? upToFour;

/**
 * The nine heights are 0.67 for the players line, a 0, five rounds, the last line and another 0.
 * Points get 0.5 up to four players, then 0.45 for five (`more[0]`) and 0.35 for seven
 * (`more[2]`).
 */
export const style: SpecificStyle = {
  bottomOffset: 0.8,
  coeffsHeightLines: [0.67, 0, 1, 1, 1, 1, 1, 1, 0],
  heightExtraTop: scale(70),
  heightExtraBottom: scale(35),
  thickness: scale(3),
  borderColor: { dark: black },
  shadowBorder: { top: true, bottom: true },
  border: fullGrid,
  backgroundColor: {
    screen: { dark: "#00000088" },
    gameStatusTemplate: { dark: "#ffffff47" },
    playersLine: wash,
    extraScrollTop: wash,
    scoreLines: wash,
    lastLine: wash,
  },
  modal: "red",
  refreshButton: { light: grey, dark: darkGrey },
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(4), paddingLeft: scale(4) }],
  // In dark mode the wash is too dim for print: the letters are the application's own.
  translateYLogo: 0.08,
  logo: { light: print },
  textPlayersNames: { light: black },
  textItems: { light: print },
  textInputPoints: { light: black, dark: lightGrey },
  sigma: { light: print },
  textFinalScore: { light: black },
  tab: { light: red, dark: darkRed },
  keyboardToolbar: { lightBackground: red, lightDisabled: darkRed, lightPrimary: "#2b0604" },
  fontSizePlayersNames: letters(0.6, 0.45, 0.35, 0.3),
  fontSizeInputsPoints: letters(0.5, 0.45, 0.4, 0.35),
  fontSizeFinalScore: letters(0.5, 0.45, 0.4, 0.35),
  font: c.fontOldNewspaperTypes.fontFamily,
};
