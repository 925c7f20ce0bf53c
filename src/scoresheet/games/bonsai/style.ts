/*
 * Colours the names and the last line like paper in both modes, and tints the score lines only at
 * night. Letters on the paper therefore stay dark, while the points turn light in dark mode.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const paper = { light: "#fffcbf73", dark: "#fffcbf73" };
const night = { dark: "#66666633" };
/**
 * One dark tone for both modes, as paper does not change either.
 */
const ink = { light: "#231f20", dark: "#231f20" };

/**
 * The heights are two leading values, one for each of the five rows, then 1 and 0.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [0.44, 0.1, 1, 1, 1, 1, 1, 1, 0],
  coeffRowGap: 0.8,
  backgroundColor: {
    playersLine: paper,
    scoreLinesGap: { light: "#ffffff73", dark: "#66666677" },
    scoreLines: night,
    extraScrollTop: night,
    lastLine: paper,
  },
  border: { ...columnLines("", ""), playersLineBottom: true },
  thickness: scale(2),
  bottomOffset: 0.7,
  logoStyles: () => c.justifyEnd,
  refreshButtonStyles: [c.justifyStart, { paddingTop: scale(1) }],
  modal: "red",
  borderColor: { light: "#867876", dark: "#231f20" },
  refreshButton: { light: "#e6b439", dark: "#fffcbf55" },
  tab: { light: "#c83d2b", dark: "#b13424" },
  logo: ink,
  textPlayersNames: { light: "#433d38", dark: "#282320" },
  textInputPoints: { light: "#867876", dark: "#e5e5e5" },
  sigma: ink,
  textFinalScore: { light: "#433d38", dark: "#282320" },
  keyboardToolbar: { lightBackground: "#c83d2b", lightDisabled: "#b13424", lightPrimary: "#42130d" },
  font: c.fontAmarante.fontFamily,
  translateYPlayersNames: () => -0.03,
  // Moves the sigma down by 7 % of the last line, 7 for a height of 100.
  sigmaStyles: (heightLastLine) => ({ transform: [{ translateY: 0.07 * heightLastLine }] }),
  translateYFinalScore: 0.08,
};
