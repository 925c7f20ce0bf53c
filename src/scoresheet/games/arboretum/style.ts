/*
 * Styles a ten-row sheet with text labels, fitting the first column and its signs to the language.
 * It also makes room for what the sheet component draws: names move to the lower half of their
 * line, labels leave space at the right, and some vertical lines are switched off for the beads.
 */
import { language } from "@/core/language";
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/** Room for the longest name of a tree. */
const widths: Partial<Record<string, number>> = {
  fr: 110,
  pl: 120,
  es: 106,
  de: 126,
  hu: 116,
  nl: 124,
  ko: 108,
};
/** Where the words for trees and total are long. */
const signShare = ["es", "hu", "pt", "tr"].includes(language) ? 0.35 : 0.4;

/** Right of the trees' names, for their drawings. */
export const widthIcons = scale(40);

/**
 * Shared by the status bar and the band below it, so that the two look like one surface.
 */
const forest = { light: "#1b5630", dark: "#0a0a0aaa" };

/**
 * The players line has twice the height of a row, as it holds title and names. In `border`, the
 * three switched-off lines must come after the spread of `columnLines`, or its values would win.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [2, 0, ...Array(10).fill(1), 1, 0],
  bottomOffset: 1.3,
  // German gets 126 and a language that is not listed gets 104, both before scaling.
  widthFirstColumn: () => scale(widths[language] ?? 104),
  darkHeaderShadow: true,
  heightExtraTop: scale(40),
  heightExtraBottom: scale(30),
  backgroundColor: {
    screen: { dark: "#0a0a0a88" },
    statusBar: forest,
    extraTop: forest,
    gameStatus: { light: twColors.red[500] },
    extraBottom: { light: "#1b5630", dark: "#0a0a0acc" },
  },
  borderColor: { light: "#603990" },
  thickness: scale(1.5),
  thicknessThin: scale(1.5),
  border: {
    ...columnLines("Double", ""),
    // Beads stand in their place.
    playerLineVerticalOthers: false,
    lastLineVerticalOthers: false,
    extraScrollBottomVerticalOthers: false,
    playersLineTop: true,
    playersLineBottom: true,
    scoreLinesHorizontalThin: true,
    lastLineTop: true,
    lastLineBottom: true,
  },
  // In the upper half of the players line.
  refreshButtonStyles: { transform: [{ translateY: "-25%" }] },
  refreshButton: { light: "#86bfe8" },
  modal: "purple",
  // A share of the double-height line, so it is small beside the sizes for points and totals.
  fontSizePlayersNames: () => 0.24,
  // Moves the names down by nearly a quarter of the line, from its middle to the middle of the
  // lower half.
  translateYPlayersNames: () => 0.24,
  // The same 2.5 by which the tree drawings stand off the column's edge; the total sign is moved
  // alike.
  logoStyles: () => ({ transform: [{ translateX: -2.5 }] }),
  // `signShare` is worked out once at load: at a line height of 50 the text is 20 high, or 17.5 in
  // the four languages with long words.
  logoTextStyle: (heightLineBase) => ({ fontSize: signShare * heightLineBase }),
  translateYLogo: 0.25,
  // Without the right padding the names would run beneath the tree drawings.
  itemViewStyle: () => ({ paddingLeft: scale(4), paddingRight: widthIcons }),
  itemTextStyle: (heightLineBase) => {
    // Follows the line height but never falls below `scale(10)`, which keeps names legible in low
    // rows. A height of 50 gives 12, if that is above the limit.
    const fontSize = Math.max(0.24 * heightLineBase, scale(10));
    return { fontSize, lineHeight: 1.17 * fontSize, textAlign: "right" };
  },
  fontSizeInputsPoints: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.45 : 0.4),
  translateYInputsPoints: -0.02,
  fontSizeFinalScore: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.5 : 0.45),
  // Kept a little above the font size, 0.6 to 0.5 for one player and 0.5 to 0.45 for more, so
  // change the two together.
  lineHeightFinalScore: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.6 : 0.5),
  translateYFinalScore: 0.02,
  sigmaStyles: () => ({ transform: [{ translateX: -2.5 }] }),
  sigmaTextStyle: (heightLineBase) => ({ fontSize: signShare * heightLineBase }),
  logo: { light: "#603990" },
  textPlayersNames: { light: "#603990" },
  textItems: { light: "#7040b0" },
  textInputPoints: { light: "#538dde" },
  sigma: { light: "#603990" },
  textFinalScore: { light: "#603990" },
  tab: { light: "#8553ca", dark: "#7040b0" },
  keyboardToolbar: { lightBackground: "#8553ca", lightDisabled: "#7040b0", lightPrimary: "#331754" },
  font: c.fontLibreBaskervilleMedium.fontFamily,
  fontLogo: c.fontLibreBaskervilleBold.fontFamily,
  fontPlayersNames: c.fontLibreBaskervilleBold.fontFamily,
  fontItemsText: c.fontLibreBaskervilleItalic.fontFamily,
};
