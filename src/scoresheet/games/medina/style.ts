/*
 * Holds one game's look for the shared sheet: heights, borders, fonts and colours. Its text sizes
 * ignore the number of players.
 */
import { c, scale } from "@/theme";
import { fullGrid } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { columnTints } from "../../style/zones";

const red = { 500: "#f14249", 600: "#d22027", 700: "#ba1b21", 950: "#46090b" };

/**
 * Opaque by day; at night the alpha 66 is 102 of 255, a black of 40 per cent.
 */
const night = { light: "#102d5d", dark: "#00000066" };
const sky = { light: "#cceffc" };
const total = { light: red[600], dark: red[700] };
const ink = { light: "#1a1a1a" };

/**
 * Order matters in the two objects with a spread. In border, lastLineTop: undefined must follow
 * fullGrid to cancel a single line there in favour of the double one. In backgroundColor, total
 * must follow columnTints to win in the first column's last line and in the scroll space below it.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [0.5, 0, 1, 1, 1, 1, 1, 1, 1, 1.05, 0],
  widthFirstColumn: () => scale(65),
  heightExtraTop: { light: scale(95), dark: scale(100) },
  heightExtraBottom: scale(75),
  bottomOffset: 1.1,
  thickness: { light: scale(1.5), dark: scale(1.25) },
  shadowBorder: { bottom: 0.5 },
  border: { ...fullGrid, playersLineTop: true, lastLineTop: undefined, lastLineTopDouble: true },
  font: c.fontWalterTurncoat.fontFamily,
  fontSizePlayersNames: () => 0.7,
  translateYPlayersNames: () => -0.05,
  fontSizeInputsPoints: () => 0.5,
  fontSizeFinalScore: () => 0.5,
  translateYFinalScore: 0.05,
  borderColor: { light: "#35497e" },
  textPlayersNames: ink,
  textInputPoints: { light: "#000000bf" },
  textFinalScore: ink,
  sigma: { light: "#fafafa" },
  refreshButton: { light: "#8ab4ff" },
  tab: { light: red[600], dark: red[700] },
  keyboardToolbar: { lightBackground: red[500], lightDisabled: red[600], lightPrimary: red[950] },
  modal: "red",
  backgroundColor: {
    scoreSheetStatic: { light: "#3ac0f3", dark: "#00000033" },
    ...columnTints(night, []),
    lastLineFirst: total,
    extraScrollBottomFirst: total,
    playersLineOthers: sky,
    extraScrollTopOthers: sky,
    scoreLines: sky,
    lastLineOthers: sky,
    extraScrollBottomOthers: sky,
  },
};
