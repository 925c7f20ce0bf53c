/*
 * Derives the sheet's colours from one table of eleven rows, each with a light and a dark colour
 * for the label cell and another such pair for the rest of the row. The two lists mapped from it
 * go to inOrder, and their first entries also colour the scroll area above, which thereby
 * continues the first row. The table's length sets the dimensions too, so it has to keep step with
 * the game's items.
 */
import { c, scale, twColors } from "@/theme";
import { dimensions } from "../../style/generated";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

/** Of the plants and insects, from the first row on: before the row, and the row itself. */
const rows = [
  ["#e9efa7", "#424c1b", "#f4f7d0", "#232a09"],
  ["#b9e1e8", "#284451", "#daf0f3", "#162c36"],
  ["#f8d3da", "#7a2143", "#fce7eb", "#440d22"],
  ["#f6dad2", "#703b2c", "#faeae6", "#3c1c13"],
  ["#ecdee4", "#5f3c44", "#f5eef1", "#372025"],
  ["#fbe78d", "#6f3914", "#fcf1b3", "#411c07"],
  ["#d9e4b2", "#394522", "#ebf1d6", "#1d250e"],
  ["#c7d8da", "#344145", "#e1ebec", "#1f292d"],
  ["#fadc8d", "#752e12", "#fdeec8", "#431605"],
  ["#b8e4e9", "#274652", "#d9f2f4", "#152d37"],
  ["#f2ff89", "#725611", "#f5fec3", "#422e06"],
] as const;
/**
 * The suffix 88 is an alpha of 136 out of 255, about 53%, so what lies behind a dark ground shows
 * through. The first row gives #e9efa7 and #424c1b88.
 */
const labelGrounds = rows.map(([light, dark]) => ({ light, dark: `${dark}88` }));
const rowGrounds = rows.map(([, , light, dark]) => ({ light, dark: `${dark}88` }));

const { neutral } = twColors;
const corner = { light: neutral[700], dark: `${neutral[950]}88` };
const besideCorner = { dark: `${neutral[950]}55` };
/**
 * One player gets 0.65, two or more get 0.6; names, points and final scores share this.
 */
const letters = (numberOfPlayers: number) => (numberOfPlayers === 1 ? 0.65 : 0.6);

export const style: SpecificStyle = {
  ...dimensions(rows.length),
  widthFirstColumn: () => scale(110),
  shadowBorder: { top: true, bottom: true },
  thickness: scale(1.25),
  thicknessLarge: scale(1.75),
  borderColor: { light: neutral[800] },
  border: {
    ...columnLines("Large", ""),
    playersLineBottomLarge: true,
    scoreLinesHorizontal: true,
    lastLineTop: true,
  },
  backgroundColor: {
    scoreSheetDynamic: { light: "#fafafa" },
    gameStatusTemplate: { dark: `${neutral[950]}88` },
    playersLineFirst: corner,
    playersLineOthers: besideCorner,
    extraScrollTopFirst: labelGrounds[0],
    extraScrollTopOthers: rowGrounds[0],
    ...inOrder("firstScoreColumnLine", labelGrounds),
    ...inOrder("scoreLine", rowGrounds),
    lastLineFirst: corner,
    lastLineOthers: besideCorner,
    extraScrollBottomFirst: corner,
    extraScrollBottomOthers: besideCorner,
  },
  modal: "yellow",
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
  logo: { light: "#fafafa" },
  textItems: { light: "#000000bf" },
  sigma: { light: "#fafafa" },
  tab: { light: "#dfb421", dark: "#c68f19" },
  keyboardToolbar: { lightBackground: "#dfb421", lightDisabled: "#c68f19", lightPrimary: "#3f2409" },
  font: c.fontArchivoCondensedBold.fontFamily,
  fontItemsText: c.fontArchivoCondensedMedium.fontFamily,
  fontInputsPoints: c.fontArchivoCondensedSemiBold.fontFamily,
  fontSizeLogo: 0.35,
  fontSizeSigma: 0.35,
  fontSizePlayersNames: letters,
  translateYPlayersNames: () => -0.03,
  // The size follows the line's height, but scale(11) is the floor, so low lines don't shrink the
  // labels further.
  itemTextStyle: (heightLineBase) => ({ fontSize: Math.max(0.3 * heightLineBase, scale(11)) }),
  fontSizeInputsPoints: letters,
  fontSizeFinalScore: letters,
};
