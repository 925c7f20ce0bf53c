/*
 * Sets the look of the sheet: line heights, column width, borders, fonts and colours. `gaps` and
 * `nameShare` also go to the game's index, so that the low rows, their blank cells and the column
 * tint agree. Labels grow with the line height above a floor, while the first column's width
 * depends on the language.
 */
import { language } from "@/core/language";
import { c, scale } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

/** Low rows that part the two sums from what they count. */
export const gaps = [6, 8, 16, 18];
/**
 * As a share of a normal line: the four gaps together take 4 × 0.33 = 1.32 lines.
 */
const heightGap = 0.33;

/** Of the players line, below the colour in words. */
const heightPlayersLine = 1.67;
/**
 * One normal line out of the players line's 1.67, about 0.6.
 */
export const nameShare = 1 / heightPlayersLine;

/** As wide as the longest label needs. */
const widths: Partial<Record<string, number>> = {
  ja: 120,
  it: 116,
  es: 110,
  de: 110,
  pl: 106,
  nl: 106,
  fr: 96,
  hu: 96,
  "zh-CN": 96,
  ko: 80,
};

/** On low windows no smaller than this. */
const labelSize = (heightLineBase: number) => Math.max(0.35 * heightLineBase, scale(10));

/**
 * Stays at six digits, since `textInputPoints` appends `bf` for an opacity of about 75%.
 */
const ink = "#171310";
const letters = { light: ink };
const brown = "#9a6b3f";
const darkBrown = "#744d2a";

/**
 * Nineteen row heights stand between two entries for the head and two for the foot, 23 in all. The
 * 19 must equal the number of items, or the foot's heights would land on the wrong lines.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [
    heightPlayersLine,
    heightGap,
    ...Array.from({ length: 19 }, (_, row) => (gaps.includes(row) ? heightGap : 1)),
    1,
    heightGap,
  ],
  bottomOffset: 1.5,
  // A language without an entry, such as English, gets 108.
  widthFirstColumn: () => scale(widths[language] ?? 108),
  darkHeaderShadow: true,
  thickness: scale(1.5),
  border: {
    playersBottom: true,
    scoreLinesVerticalFirst: true,
    scoreLinesVerticalOthers: true,
    noScoreLinesVerticalFirstIndexes: gaps,
    noScoreLinesVerticalOthersIndexes: gaps,
    inputsPointsHorizontal: true,
    finalScoresTop: true,
    finalScoresBottom: true,
    lastLineVerticalFirst: true,
    lastLineVerticalOthers: true,
  },
  refreshButtonStyles: [c.justifyEnd, c.itemsStart, { paddingLeft: scale(4), paddingBottom: scale(4) }],
  refreshButton: { light: "#2c5a3c" },
  modal: "green",
  fontSizeLogo: 0.35 / heightPlayersLine,
  logoStyles: () => [c.itemsEnd, { paddingHorizontal: scale(4) }],
  logoTextStyle: () => ({ textAlign: "right" }),
  translateYLogo: 0.2,
  fontSizePlayersNames: () => 0.45,
  translateYPlayersNames: () => 0.2,
  itemViewStyle: () => ({ paddingLeft: scale(4), paddingRight: scale(4) }),
  // Rows 7 and 17 hold the two sums, hence their bolder face.
  itemTextStyle: (heightLineBase, row) => ({
    fontSize: labelSize(heightLineBase),
    textAlign: "right",
    fontFamily:
      row === 7 || row === 17
        ? c.fontArchivoCondensedBold.fontFamily
        : c.fontArchivoCondensedMedium.fontFamily,
  }),
  fontSizeInputsPoints: () => 0.6,
  fontSizeFinalScore: () => 0.65,
  // Uses the labels' own size, floor included, so that the word for the total matches them.
  sigmaTextStyle: (heightLineBase) => ({ fontSize: labelSize(heightLineBase), textAlign: "right" }),
  // The title's panel.
  color1: { light: "#1e4a33", dark: "#0a0a0a99" },
  logo: letters,
  textPlayersNames: letters,
  textItems: letters,
  textInputPoints: { light: `${ink}bf` },
  sigma: letters,
  textFinalScore: letters,
  tab: { light: brown, dark: darkBrown },
  keyboardToolbar: { lightBackground: brown, lightDisabled: darkBrown, lightPrimary: "#211206" },
  font: c.fontArchivoCondensedBold.fontFamily,
  fontInputsPoints: c.fontArchivoCondensedSemiBold.fontFamily,
  fontFinalScore: c.fontArchivoCondensedBlack.fontFamily,
};
