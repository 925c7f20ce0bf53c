/*
 * Defines a look in which each row has its own hue, shown twice: strong in the first column and
 * weak under the points. Both tints come from the same list, so a change to a hue reaches both
 * sides. The space above the rows takes the first hue again, while the names, the last line and
 * the space below share one wood colour.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

/** Strong before the rows, half as strong under the players. */
const strong = (color: string) => ({ light: `${color}80`, dark: `${color}77` });
/**
 * The two digits added are the opacity: 40 is about 25 %, 80 in strong about 50 %. So a base
 * colour has to be written as # and six digits.
 */
const weak = (color: string) => ({ light: `${color}40`, dark: `${color}44` });

/**
 * Also goes into gameStatusTemplate with its own opacity, so it too must stay at six digits.
 */
const wood = "#a74803";
/** By row. */
const hues = ["#807c80", "#fcd41b", "#3c8334", "#148acd", "#b8b3a1", "#3f6d75"];

/**
 * One player gets 0.55, two or three get 0.5; any other number misses the table and falls back to
 * 0.45.
 */
const points = (numberOfPlayers: number) => ({ 1: 0.55, 2: 0.5, 3: 0.5 })[numberOfPlayers] ?? 0.45;

export const style: SpecificStyle = {
  heightExtraTop: scale(40),
  heightExtraBottom: scale(80),
  shadowBorder: { top: true, bottom: true },
  bottomOffset: 1.1,
  // Fixed, whatever the number of players.
  widthFirstColumn: () => scale(100),
  borderColor: { light: "#4b1b00" },
  thickness: scale(1.25),
  thicknessLarge: { light: scale(2), dark: scale(1.75) },
  border: {
    ...columnLines("Large", ""),
    playersLineBottomLarge: true,
    scoreLinesHorizontal: true,
    lastLineTop: true,
  },
  backgroundColor: {
    scoreSheetStatic: { dark: "#00000033" },
    scoreSheetDynamic: { light: "#fafafa" },
    gameStatusTemplate: { dark: `${wood}44` },
    extraScrollTopFirst: strong(hues[0]!),
    extraScrollTopOthers: weak(hues[0]!),
    playersLineFirst: strong(wood),
    playersLineOthers: weak(wood),
    lastLineFirst: strong(wood),
    lastLineOthers: weak(wood),
    extraScrollBottomFirst: strong(wood),
    extraScrollBottomOthers: weak(wood),
    ...inOrder("firstScoreColumnLine", hues.map(strong)),
    ...inOrder("inputsPoints", hues.map(weak)),
  },
  modal: "brown",
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
  refreshButton: { light: "#81380680" },
  tab: { light: "#aa7817", dark: "#915d17" },
  keyboardToolbar: { lightBackground: "#aa7817", lightDisabled: "#915d17", lightPrimary: "#3c200c" },
  // Names shrink in one step, from two players on, unlike the points with their three sizes.
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.55 : 0.45),
  translateYPlayersNames: (numberOfPlayers) => (numberOfPlayers === 1 ? 0 : -0.05),
  fontSizeInputsPoints: points,
  fontSizeFinalScore: points,
  translateYFinalScore: 0.01,
  // A quarter of the line's height, but never below scale(11): a line of 80 gives 20 if scale(11)
  // is smaller than that.
  itemTextStyle: (heightLineBase) => ({ fontSize: Math.max(0.25 * heightLineBase, scale(11)) }),
  fontSizeLogo: 0.3,
  fontSizeSigma: 0.3,
  font: c.fontArchivoCondensedBold.fontFamily,
  fontItemsText: c.fontArchivoCondensedMedium.fontFamily,
  fontInputsPoints: c.fontArchivoCondensedSemiBold.fontFamily,
};
