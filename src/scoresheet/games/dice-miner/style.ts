/*
 * Sets the look of three rounds, whose grounds in the first column darken from one to the next in
 * light mode. `grounds` and `totals` go by row number, so they must follow the thirteen items.
 * Colours come in pairs for light and dark mode, some with an alpha in their last two digits.
 */
import { c, scale } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";
import { columnTints, inOrder } from "../../style/zones";

const paper = { light: "#ffffffe8", dark: "#00000077" };
const mint = { light: "#e3f5f1e8", dark: "#0f3a3a77" };
const teal = "#12403f";
const text = { light: `${teal}e8` };
const moss = "#8a9a3c";
const darkMoss = "#66732a";

/** Three rounds, and before the last one what the others add up to. */
const rounds = {
  first: { light: "#76d1c3", dark: "#257c7477" },
  second: { light: "#327778", dark: "#2a5a5b77" },
  both: { light: "#2d6567", dark: "#233d3e77" },
  third: { light: "#0b4450", dark: "#0b445077" },
};
/**
 * Covers rows 0 to 3, 4 to 7, 8, then 9 to 12. The four entries of a round are one shared object,
 * so changing one would change them all.
 */
const grounds = [
  ...Array(4).fill(rounds.first),
  ...Array(4).fill(rounds.second),
  rounds.both,
  ...Array(4).fill(rounds.third),
];

/** Totals in the colours of their rounds, as far as those can be read. */
const totals: Record<number, { light: string; dark: string }> = {
  3: { light: "#24857a", dark: "#4bb6a9" },
  7: { light: "#2f7676", dark: "#84c4c1" },
  8: { light: "#2d6567", dark: "#27b5c2" },
  12: { light: "#0b4450", dark: "#5aa9a8" },
};

/**
 * `firstScoreColumn: undefined` must stand after the `columnTints` spread, so that it wins over a
 * value from there and leaves the column to the grounds of its rows.
 */
export const style: SpecificStyle = {
  widthFirstColumn: () => scale(80),
  // Dragons can cost points.
  minusKeyboardIndexLines: [2, 6, 11],
  shadowBorder: { top: 0.5, bottom: 0.5 },
  heightExtraTop: scale(5),
  heightExtraBottom: scale(30),
  bottomOffset: 1.4,
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(4), paddingLeft: scale(4) }],
  backgroundColor: {
    ...columnTints(paper, [mint, paper, mint, paper]),
    gameStatusTemplate: { dark: "#00000077" },
    firstScoreColumn: undefined,
    extraScrollTopFirst: rounds.first,
    ...inOrder("firstScoreColumnLine", grounds),
  },
  thickness: { light: scale(1.5), dark: scale(1.25) },
  borderColor: { light: "#d4d4d4e8" },
  border: {
    playersLineBottom: true,
    inputsPointsHorizontal: true,
    noInputsPointsHorizontalIndexes: [0],
    lastLineTop: true,
  },
  itemsContainerStyles: () => [c.itemsEnd, { paddingRight: scale(2) }],
  modal: "teal",
  refreshButton: { light: `${teal}88` },
  logo: text,
  textPlayersNames: text,
  textItems: { light: "#ffffffe8" },
  textInputPoints: { light: `${teal}bf` },
  // A cell without an entry in `totals` gives `undefined` and so no colour from here.
  subtotalTextStyle: (cell, mode) => ({ color: totals[cell]?.[mode] }),
  sigma: text,
  textFinalScore: text,
  tab: { light: moss, dark: darkMoss },
  keyboardToolbar: { lightBackground: moss, lightDisabled: darkMoss, lightPrimary: "#1e230a" },
  font: c.fontAlegreyaBold.fontFamily,
  fontSizeLogo: 0.45,
  fontSizeSigma: 0.45,
  fontSizePlayersNames: () => 0.7,
  // The first round's ground is too pale for the near-white of `textItems`, so rows 0 to 3 turn
  // teal in light mode. The `1 + 2` of row 8 is larger: 20 on a line of 40, where other labels get
  // 16.
  itemTextStyle: (heightLineBase, row, mode) => ({
    fontSize: heightLineBase * (row === 8 ? 0.5 : 0.4),
    color: mode === "light" && row < 4 ? teal : undefined,
  }),
  fontSizeInputsPoints: () => 0.7,
  fontSizeSubtotal: () => 0.7,
  fontSizeFinalScore: () => 0.75,
};
