/*
 * Defines one full style and derives three variants from it by spreading. The spread is shallow: a
 * key that a variant repeats replaces the whole value of base, arrays and colour objects included,
 * while a change in base reaches each variant that doesn't override that key. Size functions get a
 * player count or a line height and give back a factor or a text style.
 */
import { c, scale } from "@/theme";
import { doubleLineGap } from "../../frame/bars";
import { dimensions } from "../../style/generated";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const leather = { light: "#c9c3a9", dark: "#5f402477" };
const straw = { light: "#e9e1a5", dark: "#93895f77" };
const rust = { dark: "#79341577" };

/** The double line takes its room from the first column. */
const besideLine = { transform: [{ translateX: -doubleLineGap / 2 }] };

/**
 * The indexes in minusKeyboardIndexLines count from zero and mark the rows whose points can be
 * negative.
 */
export const base: SpecificStyle = {
  widthFirstColumn: () => scale(100),
  heightExtraTop: scale(5),
  heightExtraBottom: scale(25),
  bottomOffset: 1.35,
  thickness: { light: scale(1.25), dark: scale(1) },
  thicknessLarge: { light: scale(2), dark: scale(1.75) },
  shadowBorder: { top: true, bottom: true },
  border: {
    ...columnLines("Double", ""),
    playersLineBottomLarge: true,
    scoreLinesHorizontal: true,
    lastLineTopLarge: true,
  },
  minusKeyboardIndexLines: [2, 6],
  font: c.fontArchivoCondensedBold.fontFamily,
  fontItemsText: c.fontArchivoCondensedMedium.fontFamily,
  fontInputsPoints: c.fontArchivoCondensedSemiBold.fontFamily,
  fontSizePlayersNames: () => 0.65,
  translateYPlayersNames: () => -0.01,
  fontSizeInputsPoints: () => 0.65,
  translateYInputsPoints: -0.03,
  fontSizeFinalScore: () => 0.65,
  fontSizeLogo: 0.5,
  fontSizeSigma: 0.5,
  itemTextNumberOfLines: () => 3,
  // The extra padding on the right keeps labels clear of the double line. It also moves the middle
  // of the label area left by half of doubleLineGap, the same shift that besideLine gives the logo
  // and the sigma.
  itemViewStyle: () => ({ paddingLeft: scale(3), paddingRight: scale(3) + doubleLineGap }),
  itemTextStyle: (heightLineBase) => ({ fontSize: 0.27 * heightLineBase }),
  logoTextStyle: () => besideLine,
  sigmaTextStyle: () => besideLine,
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
  borderColor: { light: "#81664c" },
  logo: { light: "#e46712" },
  textPlayersNames: { light: "#e46712" },
  textItems: { light: "#49180f" },
  textInputPoints: { light: "#49180fbf", dark: "#ffffff99" },
  textFinalScore: { light: "#49180f" },
  sigma: { light: "#49180f" },
  refreshButton: { light: "#bd4e1188" },
  tab: { light: "#e46712", dark: "#bd4e11" },
  keyboardToolbar: { lightBackground: "#e46712", lightDisabled: "#bd4e11", lightPrimary: "#411909" },
  modal: "orange",
  backgroundColor: {
    scoreSheetStatic: { dark: "#00000044" },
    scoreSheetDynamic: { light: "#f5f3e7" },
    gameStatusTemplate: rust,
    playersLine: rust,
    extraScrollTop: leather,
    evenScoreLines: leather,
    oddScoreLines: straw,
    lastLine: { dark: "#49180f77" },
  },
};

/**
 * The index list replaces that of base, so 2 and 6 have to be repeated to stay in force.
 */
export const argentina: SpecificStyle = { ...base, bottomOffset: 1.45, minusKeyboardIndexLines: [2, 6, 7] };

export const newZealand: SpecificStyle = {
  ...base,
  bottomOffset: 1.45,
  // Deliveries to the last harbour cost points.
  minusKeyboardIndexLines: [2, 3, 7],
};

/**
 * A lone player's column has room for larger letters: 0.7 for one player, 0.6 for two or more.
 */
const letters = (numberOfPlayers: number) => (numberOfPlayers === 1 ? 0.7 : 0.6);
const signs = (heightLineBase: number) => ({ fontSize: 0.3 * heightLineBase });

/**
 * The order of the spreads matters: dimensions(7) overrides base, and the keys below override
 * both. Setting minusKeyboardIndexLines to undefined is needed because leaving it out would keep
 * the [2, 6] of base.
 */
export const elPaso: SpecificStyle = {
  ...base,
  ...dimensions(7),
  bottomOffset: 1.45,
  minusKeyboardIndexLines: undefined,
  fontSizePlayersNames: letters,
  // As signs takes the place of besideLine below, logo and sigma get a size here and lose the
  // shift to the left.
  translateYPlayersNames: () => -0.03,
  fontSizeInputsPoints: letters,
  fontSizeFinalScore: letters,
  logoTextStyle: signs,
  sigmaTextStyle: signs,
};
