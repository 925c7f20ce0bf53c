/*
 * Gives the sheet its wine red colours, with a dark shade on every other row and over the extra
 * space at the top. The lines run below the names and between the rows. It also sets the faint
 * colour of the clouds that the Sheet component draws behind the totals.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const wine = "#81201b";
const deepWine = "#460c09";
/**
 * Two digits of opacity are added to the six of the colour: 33 is 51 of 255, or a fifth. The base
 * must therefore stay a six-digit hex colour.
 */
const shade = { light: `${deepWine}33`, dark: `${deepWine}44` };
const ink = { light: "#471308" };
/**
 * Shared by points and totals, so the two keep the same size.
 */
const letters = (numberOfPlayers: number) => (numberOfPlayers === 1 ? 0.6 : 0.5);

export const style: SpecificStyle = {
  minusKeyboardIndexLines: [1, 2, 3],
  // Also sets the box in which the birds and clouds of the header are placed.
  widthFirstColumn: () => scale(60),
  heightExtraTop: scale(60),
  heightExtraBottom: scale(90),
  bottomOffset: 1,
  shadowBorder: { top: 0.4, bottom: 0.4 },
  thickness: scale(2),
  borderColor: { light: `${wine}bf`, dark: `${wine}bf` },
  border: { ...columnLines("", ""), playersLineBottom: true, scoreLinesHorizontal: true },
  backgroundColor: {
    scoreSheetStatic: { dark: "#00000044" },
    extraScrollTop: shade,
    evenScoreLines: shade,
  },
  // The clouds below the totals.
  color1: { light: "#47130826", dark: `${twColors.neutral[400]}26` },
  modal: "red",
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(4), paddingLeft: scale(4) }],
  refreshButton: { light: "#47130880" },
  logo: { light: wine, dark: "#e02b22cc" },
  textPlayersNames: ink,
  textInputPoints: { light: "#471308bf" },
  textFinalScore: ink,
  tab: { light: "#9c1e18", dark: wine },
  keyboardToolbar: { lightBackground: "#9c1e18", lightDisabled: wine, lightPrimary: deepWine },
  font: c.fontGoodBrush.fontFamily,
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.55 : 0.4),
  fontSizeInputsPoints: letters,
  fontSizeFinalScore: letters,
  translateYFinalScore: 0.03,
};
