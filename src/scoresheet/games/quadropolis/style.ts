/*
 * Sets the look of a sheet with one colour per row, from a table that pairs a light with a dark
 * tone. The scroll area above repeats the first row's light colour, so the two join. Letter sizes
 * don't depend on the number of players here, but the fourth row's label has its own size and line
 * count.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

/** Of the buildings, and of the inhabitants and energy that are left over. */
const rows = [
  ["#f7cf4c", "#d3770c"],
  ["#a5d170", "#446724"],
  ["#cbadd3", "#744f7a"],
  ["#f47843", "#952417"],
  ["#68c6b3", "#246159"],
  ["#3bc7f4", "#0a6082"],
  ["#b1a493", "#614f47"],
  ["#5b9ad5", "#1e446e"],
  ["#e6d0c5", "#8c5f49"],
  ["#e6d0c5", "#8c5f49"],
].map(([light, dark]) => ({ light, dark: `${dark}99` }));

/**
 * No dark value is given for these two inks, so dark mode gets no colour from them.
 */
const letters = { light: "#282522" };
const totals = { light: "#191915" };

/**
 * The order in backgroundColor follows the sheet from top to bottom. Rows go to inOrder by
 * position, so the last two, though equal in colour, both have to stay in the table.
 */
export const style: SpecificStyle = {
  heightExtraBottom: scale(20),
  widthFirstColumn: () => scale(100),
  bottomOffset: 1.3,
  shadowBorder: { top: true, bottom: true },
  thickness: { light: scale(1.5), dark: scale(1.25) },
  borderColor: { light: "#00000022", dark: "#0a0a0a" },
  border: columnLines("", ""),
  backgroundColor: {
    scoreSheetStatic: { dark: "#00000033" },
    scoreSheetDynamic: { light: "#fafafa" },
    gameStatusTemplate: { dark: "#847c7299" },
    playersLine: { light: "#d2d0ca", dark: "#847c7299" },
    extraScrollTop: { light: rows[0]!.light, dark: "#af540e99" },
    ...inOrder("scoreLine", rows),
    lastLine: { light: "#888678", dark: "#37362e99" },
  },
  // Panels and icons; what holds the totals.
  color1: { light: "#ffffff66", dark: "#00000066" },
  color3: { light: "#fafafa", dark: "#0a0a0a99" },
  modal: "teal",
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(8), paddingLeft: scale(9) }],
  refreshButton: { light: "#bebbb3", dark: "#99845d99" },
  logo: letters,
  textPlayersNames: letters,
  sigma: totals,
  textFinalScore: totals,
  tab: { light: "#918a7e", dark: "#847c72" },
  keyboardToolbar: { lightBackground: "#918a7e", lightDisabled: "#847c72", lightPrimary: "#282522" },
  font: c.fontArchivoCondensedBold.fontFamily,
  fontItemsText: c.fontArchivoCondensedMedium.fontFamily,
  fontInputsPoints: c.fontArchivoCondensedSemiBold.fontFamily,
  fontSizeLogo: 0.4,
  fontSizeSigma: 0.4,
  fontSizePlayersNames: () => 0.5,
  translateYPlayersNames: () => -0.01,
  // Rows count from 0, so 3 is the factories. They may use three lines and get smaller letters: at
  // a base height of 60 their label is 13.8 and the others 15, unless scale(10) is larger.
  itemTextNumberOfLines: (row) => (row === 3 ? 3 : 2),
  // The factories' two rules stand on one line.
  itemTextStyle: (heightLineBase, row) => ({
    fontSize: Math.max((row === 3 ? 0.23 : 0.25) * heightLineBase, scale(10)),
  }),
  itemViewStyle: () => ({ paddingLeft: scale(6), paddingRight: scale(6) }),
  fontSizeInputsPoints: () => 0.5,
  translateYInputsPoints: -0.01,
  fontSizeFinalScore: () => 0.5,
};
