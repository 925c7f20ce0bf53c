/*
 * Sets the look of the goblin sheet: brown letters and lines in light mode, and translucent shades
 * that let the background through. Rows alternate between two shades, and sizes depend on the
 * number of players.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const { neutral } = twColors;

/**
 * For lines, logo and sigma; names and final scores take the darker `ink`.
 */
const oak = { light: "#563016" };
const ink = { light: "#3d1e0b" };
/**
 * About a tenth opaque in light mode and nearly half in dark.
 */
const shade = { light: "#5630161a", dark: "#00000077" };
/**
 * Has no light colour, so what takes it gets a shade from here in dark mode only.
 */
const paleShade = { dark: "#00000044" };

/** Of the drawings before the rows; the monsters have colours of their own. */
const drawing = { light: "#59351d", dark: neutral[300] };

/**
 * Typed points and final scores share these: 0.65 for one player, 0.6 for two, 0.5 for five, and
 * 0.55 for three or four.
 */
const points = (numberOfPlayers: number) => ({ 1: 0.65, 2: 0.6, 5: 0.5 })[numberOfPlayers] ?? 0.55;

export const style: SpecificStyle = {
  widthFirstColumn: () => scale(80),
  heightExtraTop: scale(10),
  heightExtraBottom: scale(30),
  bottomOffset: 0.85,
  thickness: scale(1.5),
  thicknessLarge: scale(3),
  shadowBorder: { top: 0.5, bottom: 0.5 },
  darkHeaderShadow: true,
  border: {
    ...columnLines("Large", ""),
    playersLineBottomLarge: true,
    scoreLinesHorizontal: true,
    lastLineTop: true,
  },
  font: c.fontGrenzeGotischBold.fontFamily,
  // One player gets 0.6, five get 0.35, and the rest 0.45.
  fontSizePlayersNames: (numberOfPlayers) => ({ 1: 0.6, 5: 0.35 })[numberOfPlayers] ?? 0.45,
  translateYPlayersNames: () => -0.05,
  fontSizeInputsPoints: points,
  translateYInputsPoints: -0.05,
  fontSizeFinalScore: points,
  translateYFinalScore: -0.06,
  fontSizeLogo: 0.4,
  // Negative moves up: a base height of 60 lifts the words by 2.7.
  logoTextStyle: (heightLineBase) => ({ transform: [{ translateY: -0.045 * heightLineBase }] }),
  fontSizeSigma: 0.4,
  refreshButtonStyles: [c.justifyStart, { paddingTop: scale(4) }],
  itemColorSvg: [drawing, drawing, undefined, drawing, drawing, drawing],
  borderColor: oak,
  logo: oak,
  sigma: oak,
  textPlayersNames: ink,
  textInputPoints: { light: "#3d1e0bbf", dark: `${neutral[200]}bf` },
  textFinalScore: ink,
  refreshButton: { light: "#56301688" },
  tab: { light: "#5e9750", dark: "#4b7b3e" },
  keyboardToolbar: { lightBackground: "#5e9750", lightDisabled: "#4b7b3e", lightPrimary: "#142211" },
  modal: "green",
  backgroundColor: {
    gameStatusTemplate: paleShade,
    playersLine: paleShade,
    extraScrollTop: shade,
    evenScoreLines: shade,
    oddScoreLines: paleShade,
    lastLine: shade,
  },
};
