/*
 * Sets the measures and colours of a sheet whose first column holds sentences, not pictures, which
 * is why that column is wide and its text small and aligned to the left. The colours for the
 * banner and the strip are handed over as `color1` and `color2`, and the sheet's component reads
 * them under those names. `paper` backs the static area, the status and the strip alike.
 */
import { c, colors, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const blue = "#0090cd";
const darkBlue = "#0170a3";
const paper = { light: "#fafafa", dark: "#00000044" };
const labels = { light: "#e7e7e8", dark: "#00000066" };
const ink = { light: "#333333" };
/**
 * Shared by the typed points and the final score so that both keep one size: 0.7 for a single
 * player, 0.65 for two or three, and 0.6 from four on, where the lookup finds nothing.
 */
const points = (players: number) => ({ 1: 0.7, 2: 0.65, 3: 0.65 })[players] ?? 0.6;

/**
 * `playerLineVerticalFirst` has to stay below the spread of `columnLines`, or a value from there
 * would replace the `false`.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [0.6, 0, 1, 1, 1, 1, 1, 1, 1, 0],
  widthFirstColumn: () => scale(150),
  heightExtraTop: scale(125),
  heightExtraBottom: scale(115),
  bottomOffset: 1.3,
  thickness: { light: scale(1.75), dark: scale(1.5) },
  borderColor: { light: "#1a1a1a" },
  border: {
    ...columnLines("", ""),
    // The frame around the names begins there.
    playerLineVerticalFirst: false,
    playersLineBottom: true,
    scoreLinesHorizontal: true,
    lastLineBottom: true,
  },
  backgroundColor: {
    scoreSheetStatic: paper,
    gameStatus: paper,
    extraScrollTopFirst: labels,
    firstScoreColumn: labels,
  },
  font: c.fontTitanOne.fontFamily,
  fontInputsPoints: c.fontDimbo.fontFamily,
  fontFinalScore: c.fontDimbo.fontFamily,
  fontSizePlayersNames: (players) => (players === 1 ? 0.55 : 0.5),
  translateYPlayersNames: () => -0.02,
  fontSizeInputsPoints: points,
  translateYInputsPoints: -0.03,
  fontSizeFinalScore: points,
  translateYFinalScore: 0.01,
  itemViewStyle: () => ({ paddingLeft: scale(5), paddingRight: scale(5) }),
  itemTextStyle: (heightLineBase) => ({ fontSize: 0.27 * heightLineBase, textAlign: "left" }),
  fontSizeSigma: 0.29,
  sigmaStyles: (heightLastLine) => ({ transform: [{ translateY: -0.025 * heightLastLine }] }),
  sigmaTextStyle: () => ({ textAlign: "right", paddingRight: scale(7) }),
  textPlayersNames: { light: colors.light.textWhite, dark: colors.dark.textWhite },
  textItems: ink,
  textInputPoints: { light: "#555555" },
  textFinalScore: ink,
  sigma: ink,
  // The banner, and the strip below it.
  color1: { light: blue, dark: "#000000aa" },
  color2: paper,
  refreshButtonStyles: [c.justifyEnd, c.itemsEnd, { paddingBottom: scale(7), paddingRight: scale(7) }],
  refreshButton: { light: "#888888" },
  tab: { light: blue, dark: darkBlue },
  keyboardToolbar: { lightBackground: blue, lightDisabled: darkBlue, lightPrimary: "#07324a" },
  modal: "blue",
};
