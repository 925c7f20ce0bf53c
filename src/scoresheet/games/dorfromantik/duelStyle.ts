/*
 * Defines the look of the two-sided sheet, borrowing its font and piece colours from the
 * campaign's style so that the pieces match on both. One tint runs down each column from the top
 * scroll area to the bottom one: slate for the first column, coral for even ones and blue for odd
 * ones. A zone left out of such a group would break the column's colour at that height.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { dorfromantikStyle } from "./style";

const { font, color1, color2, color3, color4, color5, color6 } = dorfromantikStyle;
const always = (color: string) => ({ light: color, dark: color });
/**
 * Appends an alpha of 88, about 53%, so it needs a colour of exactly six hex digits: "#7a8c8f"
 * becomes "#7a8c8f88" in dark mode.
 */
const tint = (color: string) => ({ light: color, dark: `${color}88` });
const slate = tint("#7a8c8f");
const coral = tint("#f69a8b");
const blue = tint("#91b0dd");

/** A column for the pieces, and one in the colour of each player. */
export const dorfromantikTheDuelStyle: SpecificStyle = {
  coeffsHeightLines: [1, 0, ...Array<number>(11).fill(1), 1, 0],
  widthFirstColumn: () => scale(70),
  bottomOffset: 3.5,
  backgroundColor: {
    extraScrollTopFirst: slate,
    headerFirst: slate,
    firstScoreColumn: slate,
    lastLineFirst: slate,
    extraScrollBottomFirst: slate,
    extraScrollTopEvenGap: coral,
    headerEven: coral,
    evenScoreColumns: coral,
    lastLineEven: coral,
    extraScrollBottomEven: coral,
    extraScrollTopOddGap: blue,
    headerOdd: blue,
    oddScoreColumns: blue,
    lastLineOdd: blue,
    extraScrollBottomOdd: blue,
  },
  refreshButtonStyles: [c.justifyStart, { paddingTop: scale(1) }],
  modal: "gray",
  thickness: scale(6),
  borderColor: { light: "#fafafa" },
  border: {
    ...columnLines("", ""),
    playersLineBottom: true,
    scoreLinesHorizontal: true,
  },
  color1,
  color2,
  color3,
  color4,
  color5,
  color6,
  color10: always("#383246"),
  color11: always("#231f20"),
  textInputPoints: { light: "#000000a6", dark: "#e5e5e5" },
  tab: { light: "#70934f", dark: "#56743c" },
  keyboardToolbar: { lightBackground: "#70934f", lightDisabled: "#56743c", lightPrimary: "#182112" },
  fontSizeLogo: 0.37,
  fontSizePlayersNames: () => 0.55,
  // Follows the line's height, so a line of 50 gives text of 14.
  itemTextStyle: (heightLineBase) => ({ fontSize: 0.28 * heightLineBase }),
  fontSizeSigma: 0.28,
  font,
};
