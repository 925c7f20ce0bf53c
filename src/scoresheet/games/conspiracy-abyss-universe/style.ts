/*
 * Gives the sheet its look, with column tints that `tint` derives for both modes from one colour
 * each. Logo, items and total in the first column share one padding, which keeps them off the
 * double line, and each has a smallest text size. The letters of the points shrink as players are
 * added.
 */
import { c, colors, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { columnTints } from "../../style/zones";

/**
 * Needs a six-digit hex colour: the appended `40` is the alpha, 64 of 255, so dark mode shows
 * about a quarter of the colour.
 */
const tint = (color: string) => ({ light: color, dark: `${color}40` });
const shells = tint("#9dd0f1");
const cyan = "#2f95c4";
const darkCyan = "#1f7099";
/** Between the edge of the first column and its double line. */
const beforeLine = { paddingLeft: scale(3), paddingRight: scale(3) + 5 };

/**
 * One player gets 0.55, two or three get 0.5; a count without an entry falls to 0.45.
 */
const letters = (numberOfPlayers: number) => ({ 1: 0.55, 2: 0.5, 3: 0.5 })[numberOfPlayers] ?? 0.45;

export const style: SpecificStyle = {
  shadowBorder: { top: true, bottom: true },
  bottomOffset: 0.9,
  widthFirstColumn: () => scale(100),
  thickness: { light: scale(1.5), dark: scale(1.25) },
  borderColor: { light: colors.light.borderWhite, dark: colors.dark.borderWhite },
  border: {
    ...columnLines("Double", ""),
    playersLineBottomDouble: true,
    scoreLinesHorizontal: true,
    lastLineTop: true,
  },
  backgroundColor: {
    scoreSheetDynamic: { light: "#fafafa" },
    scoreSheetStatic: { dark: "#00000055" },
    gameStatusTemplate: { dark: shells.dark },
    gameStatus: { dark: colors.dark.gameStatusMessage },
    // By seat, whoever sits there.
    ...columnTints(shells, ["#f3b68a", "#e4bf63", "#8dbc89", "#cfc2d6"].map(tint)),
  },
  modal: "blue",
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
  tab: { light: cyan, dark: darkCyan },
  keyboardToolbar: { lightBackground: cyan, lightDisabled: darkCyan, lightPrimary: "#0a2838" },
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.55 : 0.45),
  translateYPlayersNames: () => -0.05,
  fontSizeInputsPoints: letters,
  fontSizeFinalScore: letters,
  itemViewStyle: () => beforeLine,
  // The floor takes over once a line is lower than scale(11) / 0.25.
  itemTextStyle: (heightLineBase) => ({ fontSize: Math.max(0.25 * heightLineBase, scale(11)) }),
  logoStyles: () => beforeLine,
  logoTextStyle: (heightLineBase) => ({ fontSize: Math.max(0.3 * heightLineBase, scale(13)) }),
  sigmaStyles: () => beforeLine,
  sigmaTextStyle: (heightLineBase) => ({ fontSize: Math.max(0.3 * heightLineBase, scale(13)) }),
  font: c.fontArchivoCondensedBold.fontFamily,
  fontItemsText: c.fontArchivoCondensedMedium.fontFamily,
  fontInputsPoints: c.fontArchivoCondensedSemiBold.fontFamily,
  heightExtraTop: scale(90),
  heightExtraBottom: scale(110),
};
