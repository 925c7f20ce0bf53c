/*
 * Holds the look of two score sheets, the second built from the first. The second spreads the
 * whole first style and then replaces its line heights, first column width and part of its
 * background colours. That spread is shallow, so the background colours are spread once more
 * inside their own object; without it, the shared ones would be lost. A colour changed in the
 * first style therefore changes in the second too, unless it is overridden there.
 */
import { c, scale } from "@/theme";
import { fullGrid } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

const black = "#0a0a0a";
const text = { light: black, dark: black };
const tan = "#c89a5f";
const brown = "#9a6f3c";

/**
 * The last two of eight hex digits are the alpha: 77 leaves the dark variant about 47% opaque, so
 * what lies behind it tints the result.
 */
const lavender = { light: "#9f9ed7", dark: "#9898cd77" };
const paleLavender = { light: "#c1bfe5", dark: "#c1bfe5aa" };

export const dogLoverStyle: SpecificStyle = {
  heightExtraTop: scale(120),
  heightExtraBottom: scale(80),
  bottomOffset: 1,
  shadowBorder: { top: true, bottom: true },
  backgroundColor: {
    screen: { dark: "#00000033" },
    gameStatusTemplate: { dark: "#eab35f99" },
    extraScrollTopFirst: { light: lavender.light, dark: "#9898cdbb" },
    extraScrollTopOthers: paleLavender,
    playersLineFirst: { light: "#f3c272", dark: "#eab35f99" },
    playersLineOthers: { light: "#fdf1d8", dark: "#fdf1d899" },
    ...inOrder("firstScoreColumnLine", [
      lavender,
      { light: "#a4c8af", dark: "#98b9a277" },
      { light: "#e9b7b7", dark: "#d0a7a777" },
    ]),
    ...inOrder("scoreLine", [
      paleLavender,
      { light: "#d1e2d3", dark: "#d1e2d388" },
      { light: "#f4dbda", dark: "#f4dbda88" },
    ]),
    lastLine: { light: "#e6e4f0", dark: "#e6e4f099" },
  },
  thicknessThin: scale(1),
  thickness: scale(1.5),
  borderColor: { dark: black },
  border: fullGrid,
  modal: "orange",
  refreshButtonStyles: [c.justifyStart, { paddingTop: scale(3) }],
  translateYLogo: 0.1,
  refreshButton: { light: "#b8690f", dark: "#0a0a0a88" },
  // The dogs have four lines of two fields, and their sum.
  coeffsHeightLines: [1, 0, 4.11, 1, 1, 1.1, 0],
  // Only 5, 6 and 7 players are in the table. Another count finds nothing and falls back to 0.85,
  // so 4 players get 0.85 and 6 get 0.6.
  fontSizePlayersNames: (numberOfPlayers) => ({ 5: 0.7, 6: 0.6, 7: 0.5 })[numberOfPlayers] ?? 0.85,
  // Looked up in the same way, with 0.8 for a count that is not in the table.
  fontSizeInputsArray: (numberOfPlayers) => ({ 5: 0.65, 6: 0.55, 7: 0.45 })[numberOfPlayers] ?? 0.8,
  fontSizeInputsPoints: (numberOfPlayers) => (numberOfPlayers === 7 ? 0.75 : 0.85),
  fontSizeSubtotalParent: (numberOfPlayers) => (numberOfPlayers === 7 ? 0.75 : 0.85),
  // The list starts at one player, hence the minus one: 3 players read index 2 and get 0.85, 7
  // read index 6 and get 0.55. Outside the list the lookup is undefined and 0.8 applies.
  fontSizeFinalScore: (numberOfPlayers) =>
    [0.9, 0.9, 0.85, 0.85, 0.75, 0.7, 0.55][numberOfPlayers - 1] ?? 0.8,
  colorTitle: { light: black, dark: "#eab35fbb" },
  logo: text,
  sigma: text,
  textPlayersNames: text,
  textInputPoints: { light: `${black}bf`, dark: black },
  textFinalScore: text,
  tab: { light: tan, dark: brown },
  keyboardToolbar: { lightBackground: tan, lightDisabled: "#ab8049", lightPrimary: "#3a2710" },
  font: c.fontGoodDog.fontFamily,
};

/** Five rows of one height, with words before them. */
export const dogParkStyle: SpecificStyle = {
  ...dogLoverStyle,
  coeffsHeightLines: undefined,
  widthFirstColumn: () => scale(66),
  backgroundColor: {
    ...dogLoverStyle.backgroundColor,
    gameStatusTemplate: undefined,
    firstScoreColumnLine4: { light: "#a3c3d9", dark: "#98b5c977" },
    firstScoreColumnLine5: { light: "#e3cd9c", dark: "#cdb98d77" },
    scoreLine4: { light: "#d2e3ee", dark: "#d2e3ee88" },
    scoreLine5: { light: "#f5ebd3", dark: "#f5ebd388" },
  },
};
