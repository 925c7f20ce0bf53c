/*
 * Holds one game's look as data: line heights, borders, fonts and colours, plus functions that
 * size text from the number of players or the height of a line. The colours named first are reused
 * below, so parts that should match change together.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const { neutral } = twColors;

const navy = { light: "#003761" };
const sand = { light: "#e7c799" };
/**
 * The digits added to neutral[950] are its alpha, so that colour must be a six-digit hex: 88 is
 * 136 of 255, about 53 per cent, and lets the background through at night.
 */
const sea = { light: "#003761", dark: `${neutral[950]}88` };

export const style: SpecificStyle = {
  coeffsHeightLines: [0.7, 0, 1, 1, 1, 1, 1, 1, 1, 0],
  widthFirstColumn: () => scale(100),
  heightExtraTop: scale(54),
  heightExtraBottom: scale(80),
  bottomOffset: 0.95,
  thickness: scale(1.5),
  thicknessLarge: scale(3),
  shadowBorder: { top: true, bottom: true },
  border: {
    ...columnLines("Large", ""),
    playersLineBottomLarge: true,
    scoreLinesHorizontal: true,
    lastLineTopLarge: true,
  },
  font: c.fontEBGaramondSemiBold.fontFamily,
  fontPlayersNames: c.fontEBGaramondExtraBold.fontFamily,
  fontInputsPoints: c.fontEBGaramondExtraBold.fontFamily,
  fontFinalScore: c.fontEBGaramondExtraBold.fontFamily,
  fontSigma: c.fontEBGaramondExtraBold.fontFamily,
  // A lone player gets 0.6, two or more get 0.55.
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.6 : 0.55),
  translateYPlayersNames: () => -0.06,
  // Steps down between three and four players, from 0.45 to 0.4; fontSizeFinalScore does so at the
  // same count.
  fontSizeInputsPoints: (numberOfPlayers) => (numberOfPlayers <= 3 ? 0.45 : 0.4),
  translateYInputsPoints: -0.05,
  fontSizeFinalScore: (numberOfPlayers) => (numberOfPlayers <= 3 ? 0.5 : 0.45),
  translateYFinalScore: -0.02,
  // Letters and lines are equally high: for a base of 100 both are 23, so a label on two lines
  // takes 46.
  itemTextStyle: (heightLineBase) => ({
    fontSize: 0.23 * heightLineBase,
    lineHeight: 0.23 * heightLineBase,
  }),
  // Here the line is higher than the letters, 38 against 32 for a base of 100.
  sigmaTextStyle: (heightLineBase) => ({
    fontSize: 0.32 * heightLineBase,
    lineHeight: 0.38 * heightLineBase,
  }),
  // Pushes the logo down by 6 per cent of its line, 3 for a height of 50.
  logoImageStyles: (heightPlayerLine) => ({ transform: [{ translateY: 0.06 * heightPlayerLine }] }),
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
  borderColor: navy,
  logo: sand,
  sigma: sand,
  refreshButton: { ...sand, dark: neutral[600] },
  textPlayersNames: navy,
  textItems: { light: neutral[950] },
  textInputPoints: { light: "#1a1a1abf" },
  textFinalScore: { light: "#1a1a1a" },
  tab: { light: "#d29f50", dark: "#bf8233" },
  keyboardToolbar: { lightBackground: "#d29f50", lightDisabled: "#bf8233", lightPrimary: "#371b11" },
  modal: "orange",
  backgroundColor: {
    gameStatusTemplate: { dark: `${neutral[950]}aa` },
    playersLine: { dark: `${neutral[950]}55` },
    playersLineFirst: sea,
    playersLineOthers: { light: "#fafafa" },
    scrollView: { light: "#fafafa", dark: `${neutral[950]}55` },
    lastLineFirst: sea,
    extraScrollBottomFirst: sea,
  },
};
