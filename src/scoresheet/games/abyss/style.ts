/*
 * Makes one look for all variants of the sheet, which differ only in the heights of the bands
 * above and below the rows. Letter sizes are shares that mostly depend on the number of players,
 * and doubleLineGap keeps labels and signs clear of the double column lines.
 */
import { c, scale } from "@/theme";
import { doubleLineGap } from "../../frame/bars";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * Counts missing from the table, such as 4, fall back to 0.45. Typed points and final scores share
 * this function, so their digits keep the same share.
 */
const letters = (numberOfPlayers: number) => ({ 1: 0.55, 2: 0.5, 3: 0.5, 5: 0.4 })[numberOfPlayers] ?? 0.45;
/** Clear of the second line beside the first column. */
const besideLines = { paddingRight: scale(3) + doubleLineGap };
/**
 * Serves both the logo text and the sum sign, so the two stay alike in size and distance from the
 * line.
 */
const signText = (heightLineBase: number) => ({ fontSize: 0.3 * heightLineBase, marginRight: doubleLineGap });

export const abyssStyle = ([top, bottom]: [top: number, bottom: number]): SpecificStyle => ({
  shadowBorder: { top: true, bottom: true },
  heightExtraTop: scale(top),
  heightExtraBottom: scale(bottom),
  bottomOffset: 0.9,
  widthFirstColumn: () => scale(100),
  thickness: { light: scale(1.5), dark: scale(1.25) },
  border: {
    ...columnLines("Double", ""),
    playersLineBottomDouble: true,
    scoreLinesHorizontal: true,
    lastLineTop: true,
  },
  backgroundColor: {
    scoreSheetStatic: { dark: "#00000044" },
    scoreSheetDynamic: { light: "#fafafaff" },
    extraScrollTop: { light: "#ebecec", dark: "#00000044" },
    evenScoreLines: { light: "#ebecec", dark: "#00000044" },
    lastLine: { light: "#acaeafff", dark: "#00000088" },
  },
  modal: "blue",
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
  tab: { light: "#19a4cb", dark: "#177ea3" },
  keyboardToolbar: { lightBackground: "#19a4cb", lightDisabled: "#177ea3", lightPrimary: "#0d2d3f" },
  // Names have their own table: 2 and 3 players get 0.45 here, but 0.5 for the digits.
  fontSizePlayersNames: (numberOfPlayers) => ({ 1: 0.55, 5: 0.4 })[numberOfPlayers] ?? 0.45,
  translateYPlayersNames: () => -0.05,
  fontSizeInputsPoints: letters,
  fontSizeFinalScore: letters,
  // A quarter of the row's base height, but never below scale(11), so labels stay legible in low
  // rows.
  itemTextStyle: (heightLineBase) => ({ fontSize: Math.max(0.25 * heightLineBase, scale(11)) }),
  itemViewStyle: () => besideLines,
  logoStyles: () => ({ transform: [{ translateY: -2.5 }] }),
  logoTextStyle: signText,
  sigmaTextStyle: signText,
  font: c.fontArchivoCondensedBold.fontFamily,
  fontItemsText: c.fontArchivoCondensedMedium.fontFamily,
  fontInputsPoints: c.fontArchivoCondensedSemiBold.fontFamily,
});
