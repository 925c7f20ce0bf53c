/*
 * The look of the Emberheart sheet: dark ink on translucent veils over a background picture. The
 * numbered colours are read by the sheet component for its ornaments and plates.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * Other colours append an opacity to ink.light, so it has to stay at six digits: bf gives 75
 * percent for the points, 80 about half for the refresh button.
 */
const ink = { light: "#150c00" };
const veil = { light: "#f7eddd80", dark: "#00000044" };

export const style: SpecificStyle = {
  coeffsHeightLines: [1.2, 0, 1, 1, 1, 1, 1, 0.8, 0],
  widthFirstColumn: () => scale(95),
  itemsTranslateX: -0.01,
  heightExtraTop: scale(170),
  heightExtraBottom: scale(80),
  bottomOffset: 1.2,
  thickness: { light: scale(1.5), dark: scale(1.25) },
  thicknessLarge: { light: scale(3), dark: scale(2.5) },
  border: {
    ...columnLines("Large", ""),
    playersLineBottomLarge: true,
    scoreLinesHorizontal: true,
    lastLineTop: true,
  },
  font: c.fontDimbo.fontFamily,
  fontSizePlayersNames: () => 0.35,
  // The crest fills the upper 52 percent of the names' line, so the name is small and moved down
  // onto its plate. A change to the crest's share in the sheet has to be matched here.
  translateYPlayersNames: () => 0.2,
  fontSizeInputsPoints: () => 0.6,
  fontSizeFinalScore: () => 0.7,
  translateYFinalScore: 0.06,
  // Ornaments, the plates of the names and those of the totals.
  color1: { light: "#473a29", dark: "#ffffff55" },
  color2: { light: "#f7edddee", dark: "#ffffff33" },
  color3: { light: "#f7edddee", dark: "#ffffff18" },
  borderColor: ink,
  textPlayersNames: ink,
  textInputPoints: { light: `${ink.light}bf` },
  textFinalScore: ink,
  refreshButton: { light: `${ink.light}80` },
  tab: { light: "#b43b29", dark: "#903224" },
  keyboardToolbar: { lightBackground: "#b43b29", lightDisabled: "#903224", lightPrimary: "#41150e" },
  modal: "red",
  backgroundColor: {
    scoreSheetStatic: { dark: veil.dark },
    extraScrollTopOthers: veil,
    inputsPoints: veil,
  },
};
