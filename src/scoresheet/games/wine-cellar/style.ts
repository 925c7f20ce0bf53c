/*
 * Sets the measures, lines and colours of the wine-cellar sheet. Its grid lacks the vertical lines
 * between names, because the sheet component draws shorter dashed ones there. Font sizes shrink
 * step by step as players are added.
 */
import { c, scale } from "@/theme";
import { fullGrid } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const terracotta = "#c15020";
const deepTerracotta = "#8d3b1f";

export const style: SpecificStyle = {
  coeffsHeightLines: [0.8, 0, 1, 1, 1, 1, 1, 0],
  // Also fixes the label letters of the sheet, which take 0.27 of this width.
  widthFirstColumn: () => scale(60),
  heightExtraTop: { light: scale(100), dark: scale(80) },
  heightExtraBottom: { light: scale(100), dark: scale(80) },
  shadowBorder: { bottom: true },
  bottomOffset: 1,
  // A cellar of old bottles can pass 99.
  threeDigitsInputPointsIndexLines: [0],
  thickness: scale(1.5),
  borderColor: { light: "#823615", dark: "#a94914" },
  borderColorSecondary: { light: "#0a0a0a" },
  border: { ...fullGrid, playerLineVerticalFirst: false, playerLineVerticalOthers: false },
  borderDashed: { strokeDasharray: "2 2" },
  backgroundColor: {
    scoreSheetStatic: { dark: "#00000044" },
    oddScoreLines: { light: "#e78b632e", dark: "#ad35212e" },
  },
  modal: "orange",
  refreshButton: { light: "#0a0a0a66" },
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
  tab: { light: terracotta, dark: deepTerracotta },
  keyboardToolbar: { lightBackground: terracotta, lightDisabled: deepTerracotta, lightPrimary: "#3d170d" },
  fontSizeLogo: 0.4,
  fontSizeSigma: 0.32,
  // Up to four players are not in the table and get 0.65; seven get 0.5. More than eight would get
  // 0.65 again.
  fontSizePlayersNames: (numberOfPlayers) => ({ 5: 0.6, 6: 0.55, 7: 0.5, 8: 0.45 })[numberOfPlayers] ?? 0.65,
  translateYPlayersNames: () => -0.01,
  // Shrinks from six players on; five still get 0.55.
  fontSizeInputsPoints: (numberOfPlayers) => ({ 6: 0.5, 7: 0.45, 8: 0.4 })[numberOfPlayers] ?? 0.55,
  translateYInputsPoints: -0.03,
  fontSizeFinalScore: (numberOfPlayers) => ({ 6: 0.45, 7: 0.4, 8: 0.35 })[numberOfPlayers] ?? 0.5,
  font: c.fontStintUltraCondensed.fontFamily,
};
