/*
 * Builds the style of an edition by laying its bottom offset and line heights over a base that all
 * editions share. The first column holds words instead of pictures, so logo, items and sigma use
 * one text style and sit at the left edge.
 */
import { c, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

const sea = { light: "#0090d4" };
const deepSea = { light: "#016ca3" };
const foam = { light: "#e0f3fe", dark: "#00000044" };
const wave = "#0e6f96";
const darkWave = "#155775";

/** The words of the first column, at its left edge. */
const words = (heightLineBase: number) => {
  // Three tenths of the base line, but never below scale(11). If scale(11) is 11, a line of 50
  // gives 15, while a line of 30 would give 9 and gets 11.
  const fontSize = Math.max(0.3 * heightLineBase, scale(11));
  return { fontSize, lineHeight: 1.17 * fontSize, textAlign: "left", letterSpacing: 2.5 } as const;
};
/**
 * Makes a function of the player count in which only six is special: ofPlayers(0.35, 0.45) gives
 * 0.35 for six and 0.45 for any other number.
 */
const ofPlayers = (six: number, others: number) => (numberOfPlayers: number) =>
  numberOfPlayers === 6 ? six : others;

const base: SpecificStyle = {
  bottomOffset: 1.2,
  darkHeaderShadow: true,
  widthFirstColumn: () => scale(130),
  borderColor: { light: "#0caaeb", dark: twColors.neutral[200] },
  backgroundColor: { screen: { light: "#fafafa" }, header: foam, oddScoreLinesGap: foam },
  modal: "blue",
  refreshButton: { light: "#36c2fa" },
  refreshButtonStyles: [c.justifyEnd, c.itemsEnd, { paddingRight: scale(10), paddingBottom: scale(7) }],
  logo: sea,
  textPlayersNames: deepSea,
  textItems: sea,
  textInputPoints: { light: "#016ca3cc" },
  sigma: sea,
  textFinalScore: deepSea,
  tab: { light: wave, dark: darkWave },
  keyboardToolbar: { lightBackground: wave, lightDisabled: darkWave, lightPrimary: "#082f44" },
  logoTextStyle: words,
  logoStyles: () => [c.itemsStart, c.justifyEnd, { paddingLeft: scale(4), paddingBottom: scale(3) }],
  // The top padding is a share of the base line, not of the row's own height, so words begin at
  // the same depth in the higher Lessons row as in the others.
  itemViewStyle: (_, __, heightLineBase) => [
    c.itemsStart,
    c.justifyStart,
    { paddingLeft: scale(4), paddingRight: scale(6), paddingTop: 0.1 * heightLineBase },
  ],
  itemTextStyle: words,
  sigmaStyles: (_, heightLineBase) => [
    c.itemsStart,
    c.justifyStart,
    { paddingLeft: scale(4), paddingTop: 0.1 * heightLineBase },
  ],
  sigmaTextStyle: words,
  // Clear of the ribbons.
  playerNameViewStyles: () => [c.justifyEnd, { transform: [{ scaleX: 0.9 }] }],
  // Counts that the table leaves out, such as 1 and 3, take 0.45.
  fontSizePlayersNames: (numberOfPlayers) => ({ 2: 0.35, 4: 0.44, 5: 0.4, 6: 0.3 })[numberOfPlayers] ?? 0.45,
  translateYPlayersNames: (numberOfPlayers) => ({ 2: -0.04, 4: 0.01, 6: -0.1 })[numberOfPlayers] ?? 0,
  fontSizeInputsPoints: ofPlayers(0.35, 0.45),
  fontSizeFinalScore: ofPlayers(0.29, 0.45),
  font: c.fontVollkornRegular.fontFamily,
  fontLogo: c.fontVollkornBold.fontFamily,
  fontPlayersNames: c.fontVollkornBold.fontFamily,
  fontSigma: c.fontVollkornBold.fontFamily,
  fontFinalScore: c.fontVollkornBold.fontFamily,
};

/**
 * last and empty become the final two entries of coeffsHeightLines, after the rows. The duel
 * edition gives 1, 0, five times 1 for the families, 1.64 for Lessons, 1 and 1 for the costs, then
 * 1 and 0.2. Only the exact name Lessons is raised; PublicLessons stays at 1.
 */
type Ends = { last: number; empty: number; bottomOffset: number };

/** Lessons, which are several, have a higher row. */
export const theIsleOfCatsStyle = (rows: string[], { last, empty, bottomOffset }: Ends): SpecificStyle => ({
  ...base,
  bottomOffset,
  coeffsHeightLines: [1, 0, ...rows.map((row) => (row === "Lessons" ? 1.64 : 1)), last, empty],
});
