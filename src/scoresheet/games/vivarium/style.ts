/*
 * Sets the measures, lines and colours of the vivarium sheet, whose black label column and white
 * player columns look alike in light and dark mode. Most colours are therefore pairs with equal
 * halves. The extra heights do differ by mode, and the bottom one also sizes the plants drawn over
 * it.
 */
import { c, scale } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";
import { columnTints } from "../../style/zones";

/**
 * Also goes to columnTints, whose result is spread before the white entries so that these win on
 * equal keys.
 */
const black = { light: "#000000", dark: "#000000" };
const white = { light: "#fafafa", dark: "#fafafa" };
const gold = "#997216";
/**
 * A bare string, because keyboardToolbar takes single colours while tab takes a pair.
 */
const teal = "#6abfa4";
const deepTeal = "#55ac93";

/** Black beside white in both display modes. */
export const style: SpecificStyle = {
  coeffsHeightLines: [0.65, 0, 1, 1, 1, 1, 1, 0],
  heightExtraTop: { light: scale(82), dark: scale(12) },
  heightExtraBottom: { light: scale(72), dark: scale(50) },
  bottomOffset: 0.9,
  thickness: scale(2),
  borderColor: black,
  border: { playersLineTop: true, playersLineBottom: true, scoreLinesHorizontal: true, lastLineBottom: true },
  borderDashed: {
    strokeDasharray: "3,4",
    playerLineVerticalOthers: true,
    scoreLinesVerticalOthers: true,
    lastLineVerticalOthers: true,
    extraScrollTopVerticalOthers: true,
    extraScrollBottomVerticalOthers: true,
  },
  backgroundColor: {
    ...columnTints(black, []),
    playersLineOthers: white,
    inputsPoints: white,
    lastLineOthers: white,
    extraScrollTopOthers: white,
    extraScrollBottomOthers: white,
  },
  // The undergrowth in dark mode.
  color1: black,
  modal: "teal",
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingLeft: scale(2), paddingTop: scale(4) }],
  refreshButton: { light: "#404040", dark: "#404040" },
  logo: white,
  textPlayersNames: { light: gold, dark: gold },
  textInputPoints: { dark: "#262626" },
  sigma: white,
  textFinalScore: { dark: "#0a0a0a" },
  tab: { light: teal, dark: deepTeal },
  keyboardToolbar: { lightBackground: teal, lightDisabled: deepTeal, lightPrimary: "#0e2520" },
  // Up to three players get 0.6, four or more 0.5, as their columns are narrower.
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers < 4 ? 0.6 : 0.5),
  translateYPlayersNames: () => -0.02,
  font: c.fontBitter.fontFamily,
};
