/*
 * Defines the look of the base game and derives that of the expansion from it. The second style
 * spreads the first and replaces only the extra heights and the accent colours, so other changes
 * to the base reach both.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * Lies behind the first column at the names, the totals and the space below them, where the pale
 * logo and sigma need a dark ground.
 */
const coal = { light: "#231f20" };
/**
 * The last two digits are the opacity: 40 is 64 in 255, about a quarter, and 44 is 68 in 255,
 * slightly more.
 */
const grey = { light: "#918f9040", dark: "#00000044" };
const night = { dark: "#00000088" };

/**
 * Points and totals share these sizes, so they look alike in a column; names of several players
 * are smaller, at 0.45.
 */
const letters = (numberOfPlayers: number) => (numberOfPlayers === 1 ? 0.6 : 0.5);

export const base: SpecificStyle = {
  widthFirstColumn: () => scale(120),
  heightExtraTop: scale(25),
  heightExtraBottom: scale(40),
  bottomOffset: 1.2,
  thickness: scale(1.25),
  thicknessLarge: scale(2.5),
  shadowBorder: { top: 0.3, bottom: 0.3 },
  darkHeaderShadow: true,
  border: {
    ...columnLines("Large", ""),
    logoBottom: true,
    playersLineBottomLarge: true,
    scoreLinesHorizontal: true,
    lastLineTopLarge: true,
  },
  font: c.fontEBGaramondSemiBold.fontFamily,
  fontPlayersNames: c.fontEBGaramondExtraBold.fontFamily,
  fontInputsPoints: c.fontEBGaramondExtraBold.fontFamily,
  fontFinalScore: c.fontEBGaramondExtraBold.fontFamily,
  fontSigma: c.fontEBGaramondExtraBold.fontFamily,
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.6 : 0.45),
  translateYPlayersNames: (numberOfPlayers) => (numberOfPlayers === 1 ? -0.04 : -0.02),
  fontSizeInputsPoints: letters,
  translateYInputsPoints: -0.03,
  fontSizeFinalScore: letters,
  translateYFinalScore: -0.02,
  fontSizeSigma: 0.45,
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(4), paddingLeft: scale(4) }],
  itemTextNumberOfLines: () => 3,
  // Three lines of 0.29 take 0.87 of the row height, so a label with the full number of lines
  // still fits into its row.
  itemTextStyle: (heightLineBase) => ({
    fontSize: 0.23 * heightLineBase,
    lineHeight: 0.29 * heightLineBase,
  }),
  borderColor: { light: "#322f3c" },
  logo: { light: "#bdbcbd" },
  sigma: { light: "#fafafa" },
  textFinalScore: { light: "#1b2a36" },
  refreshButton: { light: "#bdbcbd", dark: twColors.neutral[600] },
  tab: { light: "#d6784a", dark: "#c55831" },
  keyboardToolbar: { lightBackground: "#d6784a", lightDisabled: "#c55831", lightPrimary: "#391711" },
  modal: "orange",
  backgroundColor: {
    playersLineFirst: coal,
    playersLine: night,
    scoreSheetStatic: { dark: "#00000044" },
    scoreSheetDynamic: { light: "#fefefe" },
    gameStatusTemplate: night,
    extraScrollTop: grey,
    evenScoreLinesGap: grey,
    lastLine: night,
    lastLineFirst: coal,
    lastLineOthers: { light: "#231f2040" },
    extraScrollBottomFirst: coal,
    extraScrollBottomOthers: { light: "#231f2040" },
  },
};

/**
 * The spread has to come first, as later keys win. Nested objects are replaced whole and not
 * merged, which is why all three toolbar colours are given again.
 */
export const teaAndTrade: SpecificStyle = {
  ...base,
  heightExtraTop: scale(5),
  heightExtraBottom: scale(20),
  tab: { light: "#3b88bc", dark: "#2b6d9e" },
  keyboardToolbar: { lightBackground: "#3b88bc", lightDisabled: "#2b6d9e", lightPrimary: "#15293c" },
  modal: "blue",
};
