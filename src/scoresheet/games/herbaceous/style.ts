/*
 * Builds the style from a colour table with one entry per score row. The length of the table sets
 * the dimensions, and its columns are split into one list for the rows and one for their label
 * cells, both handed to inOrder. A row added to the sheet therefore needs an entry here at the
 * same position.
 */
import { c, scale, twColors } from "@/theme";
import { dimensions } from "../../style/generated";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

const { neutral } = twColors;

/** Behind a row and behind its label, in light and in dark mode. */
const rows = [
  ["#e3ecfb", "#c2d9f5", "#0f2342", "#173763"],
  ["#f4edfa", "#e9dbf3", "#33153d", "#532f60"],
  ["#eee6d9", "#dfd0b7", "#221e11", "#403925"],
  ["#e9f5e3", "#d3eac8", "#14250e", "#2c4522"],
  ["#e1f7e5", "#c4eeca", "#0b2811", "#1e4926"],
  ["#f8f0dc", "#efddb9", "#381f12", "#693f25"],
  ["#f0ede4", "#dfd8c9", "#2d221d", "#554439"],
] as const;
/**
 * The first row's four colours also tint the strip above the rows, so the strip blends into the
 * row below it.
 */
const [[pale, strong, dark, darkStrong]] = rows;

/**
 * The suffix is a hex alpha value: 88 is 136 of 255, about 53 percent. It works only on six-digit
 * hex colours, as in the table above.
 */
const slate = { light: neutral[700], dark: `${neutral[950]}88` };
/**
 * Used beside the slate cells of the first column: the same dark tone at 55, about a third opaque,
 * and no light value.
 */
const besideSlate = { dark: `${neutral[950]}55` };

const letters = (numberOfPlayers: number) => (numberOfPlayers === 1 ? 0.65 : 0.6);

/**
 * In the two maps below, the gaps in the destructuring pick table columns: the first and third
 * colour go behind the row, the second and fourth behind its label.
 */
export const style: SpecificStyle = {
  ...dimensions(rows.length),
  widthFirstColumn: () => scale(110),
  thickness: scale(1.25),
  thicknessLarge: scale(1.75),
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
  fontSizePlayersNames: letters,
  translateYPlayersNames: () => -0.03,
  fontSizeInputsPoints: letters,
  fontSizeFinalScore: letters,
  fontSizeLogo: 0.35,
  fontSizeSigma: 0.35,
  itemTextNumberOfLines: () => 3,
  itemTextStyle: (heightLineBase) => ({ fontSize: Math.max(0.25 * heightLineBase, scale(11)) }),
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
  borderColor: { light: neutral[800] },
  logo: { light: "#fafafa" },
  sigma: { light: "#fafafa" },
  textItems: { light: "#000000bf" },
  tab: { light: "#6d964c", dark: "#53763a" },
  keyboardToolbar: { lightBackground: "#6d964c", lightDisabled: "#53763a", lightPrimary: "#172211" },
  modal: "green",
  backgroundColor: {
    gameStatusTemplate: { dark: `${neutral[950]}88` },
    scoreSheetDynamic: { light: "#fafafa" },
    playersLineFirst: slate,
    playersLineOthers: besideSlate,
    lastLineFirst: slate,
    lastLineOthers: besideSlate,
    extraScrollTopFirst: { light: strong, dark: `${darkStrong}a5` },
    extraScrollTopOthers: { light: pale, dark: `${dark}88` },
    extraScrollBottomFirst: slate,
    extraScrollBottomOthers: besideSlate,
    ...inOrder(
      "scoreLine",
      rows.map(([light, , dark]) => ({ light, dark: `${dark}88` })),
    ),
    ...inOrder(
      "firstScoreColumnLine",
      rows.map(([, light, , dark]) => ({ light, dark: `${dark}88` })),
    ),
  },
};
