import { c, colors, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

/** Of the gold, the tribes, the board's tiles and the goods, from the first row on. */
const rows = [
  { light: "#90cfcf", dark: "#41969999" },
  { light: "#ffed99", dark: "#ffc62099" },
  { light: "#ede7d9", dark: "#d1bfa099" },
  { light: "#f7c4dc", dark: "#ed79ab99" },
  { light: "#e9d5a0", dark: "#d5a44a99" },
  { light: "#c9c8d0", dark: "#a8a4b099" },
  { light: "#fedaa3", dark: "#fb9f3c99" },
  { light: "#e5e99b", dark: "#d2ce3d99" },
];
/** The counts behind the rows' points have no rows of their own. */
const counts = 10;

const ink = { light: "#2d261d" };
const letters = (numberOfPlayers: number) => (numberOfPlayers === 1 ? 0.5 : 0.45);

export const style: SpecificStyle = {
  coeffsHeightLines: [1, 0, ...rows.map(() => 1), ...Array<number>(counts).fill(0), 1, 0],
  widthFirstColumn: () => scale(100),
  heightExtraTop: scale(5),
  heightExtraBottom: scale(25),
  bottomOffset: 1,
  thickness: { light: scale(1.5), dark: scale(1.25) },
  shadowBorder: { top: true, bottom: true },
  border: columnLines("", ""),
  font: c.fontArchivoCondensedBold.fontFamily,
  fontItemsText: c.fontArchivoCondensedMedium.fontFamily,
  fontInputsPoints: c.fontArchivoCondensedSemiBold.fontFamily,
  fontSubtotal: c.fontArchivoCondensedSemiBold.fontFamily,
  fontSizePlayersNames: letters,
  translateYPlayersNames: () => -0.02,
  fontSizeInputsPoints: () => 0.35,
  fontSizeSubtotalParent: () => 0.35,
  fontSizeFinalScore: letters,
  itemTextNumberOfLines: (row) => (row === 7 ? 3 : 2),
  itemViewStyle: () => ({ paddingLeft: scale(6), paddingRight: scale(6) }),
  itemTextStyle: (heightLineBase) => ({ fontSize: 0.25 * heightLineBase }),
  logoTextStyle: (heightLineBase) => ({ fontSize: 0.35 * heightLineBase }),
  sigmaTextStyle: (heightLineBase) => ({ fontSize: 0.35 * heightLineBase }),
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(8), paddingLeft: scale(9) }],
  // Icons, panels and the discs with a row's points; the discs that are typed in; what holds the totals.
  color1: { light: "#ffffff66", dark: "#00000066" },
  color2: { light: "#ffffffaa", dark: "#000000aa" },
  color3: { light: "#fafafa", dark: "#0a0a0a99" },
  borderColor: { light: "#55483940", dark: "#0a0a0a" },
  logo: ink,
  textPlayersNames: ink,
  sigma: ink,
  textFinalScore: ink,
  // On coloured discs, which are of a middle tone in dark mode.
  textSubtotal: { dark: colors.dark.text },
  refreshButton: { light: "#b5a882", dark: "#99845d99" },
  tab: { light: "#a5936a", dark: "#96825c" },
  keyboardToolbar: { lightBackground: "#a5936a", lightDisabled: "#96825c", lightPrimary: "#2c211c" },
  modal: "teal",
  backgroundColor: {
    scoreSheetStatic: { dark: "#00000033" },
    scoreSheetDynamic: { light: "#fafafa" },
    gameStatusTemplate: { dark: "#a5936a99" },
    extraScrollTop: rows[0],
    playersLine: { light: "#d2ccb3", dark: "#a5936a99" },
    ...inOrder("scoreLine", rows),
    lastLine: { light: "#e4e0d1", dark: "#bcb18d99" },
  },
};
