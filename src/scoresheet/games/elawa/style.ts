/*
 * The look of the Elawa sheet. Each row gets a pair of tints, one for the label column and a
 * fainter one for the points, and inOrder spreads the pairs over the row keys at the end of the
 * style. The remaining zones use the brown of the edges, solid in the first column and translucent
 * beside it.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

/**
 * Six digits without opacity, since the tints below append their own: 20 is about 13 percent, 40
 * is 25, 80 is 50 and aa is 67.
 */
const brown = "#34170e";
const pale = {
  first: { light: `${brown}40`, dark: "#00000088" },
  points: { light: `${brown}20`, dark: "#00000055" },
};
const strong = {
  first: { light: `${brown}80`, dark: `${brown}aa` },
  points: { light: `${brown}40`, dark: `${brown}66` },
};
/**
 * The tints of a card colour, which has to be given as six hex digits. For "#bd1b26" in light mode
 * the label gets "#bd1b2680", the points "#bd1b2640", half as opaque.
 */
const cards = (color: string) => ({
  first: { light: `${color}80`, dark: `${color}77` },
  points: { light: `${color}40`, dark: `${color}44` },
});

/**
 * One entry per item, in the items' order: the five card colours stand at 1 to 5, and from the
 * huts on pale and strong alternate to keep neighbouring rows apart. A new item needs an entry at
 * the same place, or the colours after it shift.
 */
const rows = [
  pale,
  cards("#bd1b26"),
  cards("#057196"),
  cards("#56983a"),
  cards("#efb71a"),
  cards("#603997"),
  pale,
  strong,
  pale,
  strong,
  pale,
];

const edge = { light: brown, dark: brown };
const besideEdge = { light: `${brown}80`, dark: `${brown}99` };

export const style: SpecificStyle = {
  widthFirstColumn: () => scale(100),
  heightExtraBottom: scale(20),
  bottomOffset: 1.1,
  minusKeyboardIndexLines: [1],
  thickness: scale(1.25),
  thicknessLarge: scale(2),
  shadowBorder: { top: true, bottom: true },
  border: {
    ...columnLines("Large", ""),
    playersLineBottomLarge: true,
    scoreLinesHorizontal: true,
    lastLineTop: true,
  },
  font: c.fontArchivoCondensedBold.fontFamily,
  fontItemsText: c.fontArchivoCondensedMedium.fontFamily,
  fontInputsPoints: c.fontArchivoCondensedSemiBold.fontFamily,
  fontSizePlayersNames: () => 0.6,
  translateYPlayersNames: () => -0.02,
  fontSizeInputsPoints: () => 0.6,
  fontSizeFinalScore: () => 0.6,
  // Text sizes follow the line height: at a height of 40 the labels get 12, the logo and sigma 14.
  itemTextStyle: (heightLineBase) => ({ fontSize: 0.3 * heightLineBase }),
  logoTextStyle: (heightLineBase) => ({ fontSize: 0.35 * heightLineBase }),
  sigmaTextStyle: (heightLineBase) => ({ fontSize: 0.35 * heightLineBase }),
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
  borderColor: { light: brown },
  logo: { light: "#fafafa" },
  sigma: { light: "#fafafa" },
  textInputPoints: { light: "#000000bf" },
  refreshButton: { light: "#ffffff80" },
  tab: { light: "#bf1e23", dark: "#981c20" },
  keyboardToolbar: { lightBackground: "#bf1e23", lightDisabled: "#981c20", lightPrimary: "#450a0c" },
  modal: "red",
  backgroundColor: {
    scoreSheetStatic: { dark: "#00000033" },
    scoreSheetDynamic: { light: "#fafafa" },
    gameStatusTemplate: { dark: `${brown}99` },
    playersLineFirst: edge,
    playersLineOthers: besideEdge,
    lastLineFirst: edge,
    lastLineOthers: besideEdge,
    extraScrollTopFirst: pale.first,
    extraScrollTopOthers: pale.points,
    extraScrollBottomFirst: edge,
    extraScrollBottomOthers: besideEdge,
    ...inOrder(
      "firstScoreColumnLine",
      rows.map(({ first }) => first),
    ),
    ...inOrder(
      "inputsPoints",
      rows.map(({ points }) => points),
    ),
  },
};
