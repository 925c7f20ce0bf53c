/*
 * Sets the look of the sheet, above all its coloured cells: each takes its shade by row, by odd or
 * even column and by theme mode. The gaps pulled into view above the rows reuse the first pair of
 * shades, which carries the columns of row 0 upwards. Text sizes shrink for five and six players.
 */
import type { ThemeMode } from "@/core/records";
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const { 50: white, 600: grey, 950: black } = twColors.neutral;
const night = "#182d3d";
/**
 * Adding 88 to the colour gives it an alpha of about 53%. This works only while the theme writes
 * its neutral shades as six hex digits; the same holds for the white with 99 further down.
 */
const dusk = `${black}88`;
const plum = "#91368a";
const lightPlum = "#b346ad";

/** Each kind of building in its colour, a shade darker in every second column. */
const cells: Record<ThemeMode, [even: string, odd: string]>[] = [
  { light: ["#dcdbdf", "#cbcbd1"], dark: ["#817d8555", "#69666d55"] },
  { light: ["#d6e9e8", "#c2dedd"], dark: ["#3b616355", "#36515455"] },
  { light: ["#fbe1c3", "#fad3a7"], dark: ["#b9451555", "#93381955"] },
  { light: ["#cedfc8", "#b6d0b0"], dark: ["#415c3955", "#364b3055"] },
  { light: ["#fdf2bc", "#fceea6"], dark: ["#9f550955", "#83431055"] },
  { light: ["#ebe9e1", "#e3e1d7"], dark: ["#79675555", "#64554855"] },
  { light: ["#f8e7f4", "#f1cfea"], dark: ["#a1357a55", "#852f6555"] },
  { light: ["#f2dfd7", "#e7c1b4"], dark: ["#945a4155", "#7b4d3955"] },
];
/**
 * Row 2, column 3 in light mode: 3 % 2 is 1, so the cell gets #fad3a7. Row 8, the empty squares,
 * lies past the end of cells, and the optional chaining then gives undefined, so no background is
 * set instead of an error being thrown.
 */
const cellColor = (row: number, column: number, mode: ThemeMode) => ({
  backgroundColor: cells[row]?.[mode][column % 2],
});

/**
 * Chooses by the exact count: ofPlayers(0.4, 0.3, 0.5) gives 0.4 for five players, 0.3 for six and
 * 0.5 for any other number.
 */
const ofPlayers = (five: number, six: number, others: number) => (numberOfPlayers: number) =>
  ({ 5: five, 6: six })[numberOfPlayers] ?? others;

/**
 * coeffsHeightLines has two entries before the nine rows and two after them, 13 in all. A row
 * added to the items needs one more entry before the last two, or the heights no longer line up.
 */
export const style: SpecificStyle = {
  // Some taverns cost points until there are more of them.
  minusKeyboardIndexLines: [3],
  darkHeaderShadow: true,
  coeffsHeightLines: [0.64, 0, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 0],
  bottomOffset: 1,
  widthFirstColumn: () => scale(70),
  heightExtraTop: scale(18),
  heightExtraBottom: scale(36),
  backgroundColor: {
    screen: { light: night },
    extraScrollTop: { dark: dusk },
    extraScrollTopEvenGap: { light: cells[0]!.light[0], dark: cells[0]!.dark[0] },
    extraScrollTopOddGap: { light: cells[0]!.light[1], dark: cells[0]!.dark[1] },
    scrollView: { light: white },
    items: { dark: dusk },
    inputsPointsColumns: { dark: dusk },
    playersLine: { light: white, dark: dusk },
    firstScoreColumn: { light: white },
    lastLine: { light: white, dark: dusk },
  },
  inputPointsViewStyle: cellColor,
  thickness: scale(1.5),
  borderColor: { light: night },
  border: {
    ...columnLines("", ""),
    playersLineTop: true,
    playersLineBottom: true,
    scoreLinesHorizontal: true,
    lastLineTop: true,
    lastLineBottom: true,
  },
  modal: "purple",
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(3), paddingLeft: scale(1.5) }],
  refreshButton: { light: "#182d3d88", dark: grey },
  textPlayersNames: { light: night },
  textInputPoints: { light: "#1a1a1aa8", dark: `${white}99` },
  sigma: { light: night },
  tab: { light: plum, dark: lightPlum },
  keyboardToolbar: { lightBackground: lightPlum, lightDisabled: plum, lightPrimary: "#40123a" },
  font: c.fontHoltwoodOneSC.fontFamily,
  fontSizeLogo: 0.3,
  fontSizePlayersNames: ofPlayers(0.45, 0.35, 0.55),
  fontSizeInputsPoints: ofPlayers(0.4, 0.3, 0.45),
  translateYInputsPoints: -0.02,
  fontSizeFinalScore: ofPlayers(0.4, 0.3, 0.5),
};
