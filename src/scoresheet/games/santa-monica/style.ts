/*
 * Colours the sheet in alternating sand rows between a paper header and paper totals, inside a
 * full grid. Names, points and totals share one letter size whatever the number of players, while
 * the two words in the first column are set small and then stretched upwards.
 */
import { c, scale } from "@/theme";
import { fullGrid } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * The light values are opaque, whereas the dark ones end in 55, a third of full opacity, and let
 * what lies behind show through.
 */
const paper = { light: "#fefefe", dark: "#44444455" };
const sand = { light: "#faf3e1", dark: "#db771b55" };
const paleSand = { light: "#fefaf1", dark: "#9c4c2155" };

/**
 * Has no dark value; the points spread it and add one of their own.
 */
const driftwood = { light: "#7a6255" };
/**
 * Scales the height alone. With a font size of 0.32 the letters come out at 0.32 × 1.7 = 0.544,
 * close to the 0.55 of the others but narrower.
 */
const stretched = { transform: [{ scaleY: 1.7 }] };
const letters = () => 0.55;

export const style: SpecificStyle = {
  widthFirstColumn: () => scale(80),
  heightExtraTop: scale(30),
  heightExtraBottom: scale(85),
  bottomOffset: 1,
  darkHeaderShadow: true,
  shadowBorder: { top: true, bottom: true },
  thickness: scale(1.5),
  borderColor: { light: "#d0c9ac", dark: "#0a0a0a" },
  border: fullGrid,
  backgroundColor: {
    screen: { dark: "#0a0a0a44" },
    gameStatusTemplate: { dark: paper.dark },
    playersLine: paper,
    scrollView: paper,
    extraScrollTop: sand,
    evenScoreLines: sand,
    oddScoreLines: paleSand,
    lastLine: paper,
  },
  modal: "teal",
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(4), paddingLeft: scale(4) }],
  refreshButton: { light: "#cdc3bb" },
  logo: driftwood,
  textPlayersNames: { light: "#f07782" },
  textInputPoints: { ...driftwood, dark: "#e5e5e5bf" },
  sigma: driftwood,
  textFinalScore: driftwood,
  tab: { light: "#f07782", dark: "#e64d5f" },
  keyboardToolbar: { lightBackground: "#f07782", lightDisabled: "#e64d5f", lightPrimary: "#470a18" },
  font: c.fontArchivoCondensedBold.fontFamily,
  fontInputsPoints: c.fontArchivoCondensedSemiBold.fontFamily,
  fontSizeLogo: 0.32,
  logoTextStyle: () => stretched,
  fontSizePlayersNames: letters,
  fontSizeInputsPoints: letters,
  fontSizeSigma: 0.32,
  sigmaTextStyle: () => stretched,
  fontSizeFinalScore: letters,
};
