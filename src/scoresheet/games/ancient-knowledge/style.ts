/*
 * Styles a five-row sheet in which alternating grounds set the columns apart, with horizontal
 * lines but no vertical ones. The same two grounds are repeated for header, scores, last line and
 * the scroll areas beyond them, so that a column keeps its tone from top to bottom.
 */
import { c, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * Has to be a colour of six hex digits, because two more are appended to it as opacity: `0a` is 10
 * of 255, about 4%, and `88` is 136 of 255, about 53%.
 */
const black = twColors.neutral[950];

// Columns are told apart by their ground alone.
const even = { light: `${black}0a`, dark: `${twColors.neutral[900]}88` };
/**
 * Also used for the first column, which therefore matches the odd ones. It names a colour for dark
 * mode only.
 */
const odd = { dark: `${black}88` };

/**
 * The large lines above and below the scores are thicker in light mode than in dark mode. Index 0
 * is left out of the thin horizontal lines.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [0.55, 0, 1, 1, 1, 1, 1, 1.28, 0],
  bottomOffset: 0.9,
  logoStyles: () => [c.justifyEnd, { paddingBottom: scale(1.5) }],
  backgroundColor: {
    headerFirst: odd,
    headerEven: even,
    headerOdd: odd,
    extraScrollTopFirst: odd,
    extraScrollTopEvenGap: even,
    extraScrollTopOddGap: odd,
    items: odd,
    evenScoreColumns: even,
    oddScoreColumns: odd,
    lastLineFirst: odd,
    lastLineEven: even,
    lastLineOdd: odd,
    extraScrollBottomFirst: odd,
    extraScrollBottomEven: even,
    extraScrollBottomOdd: odd,
  },
  borderColor: { light: "#978786", dark: "#978786" },
  thickness: scale(3),
  thicknessLarge: { light: scale(3.5), dark: scale(3) },
  border: {
    playersLineBottomLarge: true,
    inputsPointsHorizontal: true,
    lastLineTopLarge: true,
    noInputsPointsHorizontalIndexes: [0],
  },
  // One entry for each of the five items. `fill` puts the same style object in all five places, so
  // it must not be changed for a single row.
  itemOtherStyles: () => Array(5).fill(c.selfStart),
  modal: "teal",
  refreshButtonStyles: [c.justifyStart, { transform: [{ translateY: -scale(2) }] }],
  refreshButton: { light: "#a6b29e", dark: "#113f46fd" },
  textPlayersNames: { light: "#125460", dark: "#2c9dad" },
  sigma: { light: "#d3b80a", dark: "#d3b80a" },
  sigmaImageStyles: { transform: [{ translateX: -scale(1) }] },
  textFinalScore: { light: twColors.neutral[900], dark: twColors.neutral[300] },
  textInputPoints: { light: `${black}bf` },
  tab: { light: "#116c79", dark: "#125460" },
  keyboardToolbar: { lightBackground: "#116c79", lightDisabled: "#125460", lightPrimary: "#063c46" },
  font: c.fontOrbitronBlack.fontFamily,
  // A single name has the whole width to itself and can be larger.
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.6 : 0.5),
  // The smaller names for several players are moved down slightly; the larger single one stays
  // where it is.
  translateYPlayersNames: (numberOfPlayers) => (numberOfPlayers === 1 ? 0 : 0.02),
  fontSizeInputsPoints: () => 0.35,
  fontSizeFinalScore: () => 0.3,
  translateYInputsPoints: -0.02,
};
