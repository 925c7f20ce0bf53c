import { c, scale } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

const radius = scale(8);
const gap = scale(7);
const paper = { light: "#fafafa", dark: "#0a0a0a88" };
const slate = { light: "#546e8e", dark: "#546e8e88" };

export const style: SpecificStyle = {
  coeffsHeightLines: [1, 0, 1, 1, 1, 1, 1, 1, 1, 1, 0.25],
  bottomOffset: 0.9,
  borderRadiusFirstColumn: radius,
  borderRadiusTopPlayersNames: radius,
  borderRadiusBottomFinalScores: radius,
  gapVerticalFirstColumn: gap,
  gapHorizontal: gap,
  itemsTranslateX: -0.015,
  lightHeaderShadowLine: true,
  darkHeaderShadow: true,
  headerShadowDarkStyles: { height: scale(1.5), transform: [{ translateY: scale(-1.5) }] },
  backgroundColor: {
    playersLineOthers: paper,
    extraScrollTopOthers: paper,
    items: { light: "#fafafa", dark: "#52525288" },
    firstScoreColumnLine3: slate,
    firstScoreColumnLine4: slate,
    inputsPoints: paper,
    lastLineOthers: paper,
  },
  borderColor: { light: "#629784ff", dark: "#629784ff" },
  borderColorSecondary: { light: "#b3b3b3", dark: "#737373" },
  border: {
    playersBottom: true,
    doubleInputsPointsHorizontal: true,
    doubleLastLineHorizontalTopOthers: true,
    doubleInputsPointsVertical: true,
  },
  borderSecondary: { doubleItems: true },
  thickness: scale(1.5),
  modal: "yellow",
  refreshButton: { light: "#7a810a" },
  textPlayersNames: { light: "#a67102", dark: "#edc700dd" },
  textInputPoints: { light: "#4d4d4d" },
  tab: { light: "#d19d00", dark: "#a67102" },
  keyboardToolbar: { lightBackground: "#d19d00", lightDisabled: "#a67102", lightPrimary: "#442504" },
  font: c.fontCinzel.fontFamily,
  fontSizePlayersNames: (numberOfPlayers) => ({ 1: 0.7, 2: 0.35, 5: 0.2 })[numberOfPlayers] ?? 0.3,
  translateYPlayersNames: () => 0.015,
  fontSizeInputsPoints: (numberOfPlayers) =>
    ({ 1: 0.5, 2: 0.45, 3: 0.4, 4: 0.3, 5: 0.25 })[numberOfPlayers] ?? 0.38,
  fontSizeFinalScore: (numberOfPlayers) =>
    ({ 1: 0.55, 2: 0.5, 3: 0.45, 4: 0.35, 5: 0.25 })[numberOfPlayers] ?? 0.42,
  translateYFinalScore: 0.03,
};
