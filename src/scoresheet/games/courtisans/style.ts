/*
 * Sets the look of a sheet whose rows each have their own ground in the first column. Several
 * lists here go by row number and must stay in step with the eight items: rows 0 and 1 are the
 * missions, 2 to 7 the families. A few base colours serve the rest, some with an alpha appended.
 */
import { c, scale } from "@/theme";
import { fullGrid } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

const gold = "#a17f2b";
const darkGold = "#80641f";
const cream = "#f6eed8";
/**
 * `55` is an alpha of 85 in 255, a third, so what lies behind shows through the cream.
 */
const wash = { light: `${cream}55` };
const ink = { light: "#1a1a1abb" };

/** Of the missions and the families. */
const rowColors = [
  ["#eae3c6", "#341f14"],
  ["#002e3a", "#002e3a"],
  ["#e0eef2", "#a1d0d8"],
  ["#baba5e", "#baba5e"],
  ["#f49c8b", "#e8644b"],
  ["#fedd74", "#fecd4b"],
  ["#04977b", "#037965"],
  ["#91aad3", "#6d86be"],
].map(([light, dark]) => ({ light, dark: `${dark}88` }));

const totalSign = { light: "#2d2b2a", dark: "#00000055" };
/**
 * Counts of 1 and 5 have their own size; 2, 3 and 4 get 0.6.
 */
const letters = (numberOfPlayers: number) => ({ 1: 0.65, 5: 0.5 })[numberOfPlayers] ?? 0.6;

/**
 * The missions are pictures and take no ink, hence the two `undefined` at the head of
 * `itemColorSvg`; the six drawings after them do.
 */
export const style: SpecificStyle = {
  // Cards of a family in disgrace cost points.
  minusKeyboardIndexLines: [2, 3, 4, 5, 6, 7],
  heightExtraTop: scale(40),
  heightExtraBottom: scale(80),
  bottomOffset: 1.3,
  shadowBorder: { top: 0.25, bottom: 0.2 },
  thickness: { light: scale(2.5), dark: scale(2) },
  borderColor: { light: gold },
  border: fullGrid,
  backgroundColor: {
    gameStatusTemplate: { dark: "#00000055" },
    scoreSheetStatic: { dark: "#00000033" },
    scoreSheetDynamic: { light: "#fdfbf6" },
    playersLine: { light: cream, dark: "#00000055" },
    extraScrollTopFirst: rowColors[0],
    extraScrollTopOthers: wash,
    scoreLines: wash,
    ...inOrder("firstScoreColumnLine", rowColors),
    lastLine: wash,
    lastLineFirst: totalSign,
    extraScrollBottomFirst: totalSign,
  },
  itemColorSvg: [undefined, undefined, ink, ink, ink, ink, ink, ink],
  // Small nudges by a share of the height, negative being up: at a height of 50, -0.02 lifts a
  // sign by 1.
  itemOtherStyles: (height) =>
    [-0.02, -0.02, -0.02, 0.01, -0.01, -0.02, -0.02, -0.02].map((share) => ({
      transform: [{ translateY: share * height }],
    })),
  sigma: { light: "#fdf8ea" },
  modal: "teal",
  refreshButtonStyles: [c.justifyStart, { paddingTop: scale(4) }],
  refreshButton: { light: "#8d7349" },
  tab: { light: gold, dark: darkGold },
  keyboardToolbar: { lightBackground: gold, lightDisabled: darkGold, lightPrimary: "#2e1c0c" },
  font: c.fontTypey.fontFamily,
  fontSizePlayersNames: letters,
  fontSizeInputsPoints: letters,
  fontSizeFinalScore: letters,
  fontSizeSigma: 0.6,
};
