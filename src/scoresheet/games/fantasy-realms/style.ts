/*
 * Sets the measures, fonts, lines and colours of the sheet for light and dark. What depends on a
 * row is derived from cardSubtotals: where the keyboard has a minus, which rows are tinted and
 * which labels stand out. The width of the strip is shared with the sheet that draws it, and the
 * labels are indented by the same amount.
 */
import { c, colors, scale, twColors } from "@/theme";
import { span } from "../../rules/blocks";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { cardSubtotals } from "./rule";

/** The strip with the cards' names before the rows' labels. */
export const widthOfGroups = scale(30);

const isSubtotal = (row: number) => cardSubtotals.includes(row);
/**
 * Rows count from 0 and the cards take 0 to 23, so this is the row after them. It serves as the
 * number of card rows too, when their heights are filled in.
 */
const lastRow = 24;

const ink = { light: "#231f20" };
/**
 * Lies behind the names, the totals and the tinted cards. The keys of the rows count from 1: the
 * second card has rows 3 to 5 and so becomes scoreLine4 to scoreLine6.
 */
const shade = { light: "#a9aaae", dark: "#00000088" };
/** Every second card. */
const shaded = cardSubtotals.filter((_, card) => card % 2 === 1).flatMap((row) => span(row - 2, row));

/**
 * Five players get 0.65 and six 0.6; other counts are not in the table and fall back to 0.7.
 */
const letters = (numberOfPlayers: number) => ({ 5: 0.65, 6: 0.6 })[numberOfPlayers] ?? 0.7;

export const style: SpecificStyle = {
  coeffsHeightLines: [1.4, 0, ...Array<number>(lastRow).fill(1), 1.1, 1.2, 0],
  widthFirstColumn: () => scale(120),
  heightExtraBottom: scale(20),
  bottomOffset: 1,
  // Penalties, bonuses of 100 and more, and cursed items that cost points.
  minusKeyboardIndexLines: [...cardSubtotals.map((row) => row - 1), lastRow],
  thicknessThin: scale(1),
  thickness: scale(1.25),
  thicknessLarge: scale(1.25),
  shadowBorder: { top: true, bottom: true },
  border: {
    ...columnLines("", ""),
    playersLineBottomLarge: true,
    scoreLinesHorizontalThin: true,
    lastLineTopLarge: true,
  },
  font: c.fontArchivoCondensedBold.fontFamily,
  fontItemsText: c.fontArchivoCondensedMedium.fontFamily,
  fontInputsPoints: c.fontArchivoCondensedSemiBold.fontFamily,
  fontSubtotal: c.fontArchivoCondensedBold.fontFamily,
  fontSizePlayersNames: letters,
  translateYPlayersNames: (numberOfPlayers) => (numberOfPlayers === 5 ? -0.05 : -0.03),
  fontSizeInputsPoints: letters,
  fontSizeFinalScore: letters,
  fontSizeLogo: 0.5,
  fontSizeSigma: 0.58,
  itemTextNumberOfLines: () => 1,
  // Labels of card rows must clear the strip, so they start at 3 + 30 scaled units; the row after
  // the cards has no strip and starts at 3.
  itemViewStyle: (_, row) => ({
    paddingLeft: scale(3) + (row < lastRow ? widthOfGroups : 0),
    paddingRight: scale(3),
  }),
  itemTextStyle: (heightLineBase, row, mode) => ({
    fontSize: 0.5 * heightLineBase,
    ...(isSubtotal(row)
      ? { ...c.fontArchivoCondensedSemiBold, color: colors[mode].text }
      : { color: mode === "light" ? ink.light : twColors.neutral[300] }),
  }),
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
  borderColor: { dark: twColors.neutral[600] },
  // Behind the names of the cards, by turns.
  color1: { light: "#e1e2e4", dark: "#1e1e1e" },
  color2: { light: "#a9aaae", dark: "#0e0e0e" },
  logo: ink,
  textPlayersNames: ink,
  textItems: ink,
  textSubtotal: { light: colors.light.text, dark: colors.dark.text },
  sigma: ink,
  textFinalScore: ink,
  refreshButton: { light: twColors.neutral[800] },
  tab: { light: twColors.red[500], dark: twColors.red[600] },
  keyboardToolbar: {
    lightBackground: twColors.red[500],
    lightDisabled: twColors.red[600],
    lightPrimary: twColors.red[950],
  },
  modal: "red",
  backgroundColor: {
    scoreSheetStatic: { dark: "#00000033" },
    gameStatusTemplate: { dark: "#00000088" },
    scoreSheetDynamic: { light: "#e1e2e4" },
    playersLine: shade,
    ...Object.fromEntries(shaded.map((row) => [`scoreLine${row + 1}`, shade])),
    lastLine: shade,
  },
};
