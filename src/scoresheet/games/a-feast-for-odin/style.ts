/*
 * Styles a sheet whose rows fall into two groups, each closed by a subtotal row, with the final
 * score after them. The row number picks the veil behind a row, the letters of its label and how
 * far the label is set in. Those numbers must stay in step with the rule, which puts its subtotals
 * in cells 9 and 14.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import type { ZoneColors } from "../../style/zones";

/** Of the upright titles at the left edge. */
export const widthTitles = scale(28);

const veil = { light: "#b3b3b340", dark: "#00000055" };
const subtotalVeil = { light: "#00000040", dark: "#00000088" };
/**
 * These keys count rows from one, while isSubtotal and the rule count from zero: row 9 is
 * scoreLine10 and row 14 is scoreLine15. Both are absent from this list because they get the
 * darker subtotalVeil.
 */
const striped: ZoneColors<{ light?: string; dark?: string }> = Object.fromEntries(
  [2, 4, 6, 8, 12, 14].map((number) => [`scoreLine${number}`, veil]),
);

const isSubtotal = (row: number) => row === 9 || row === 14;

export const style: SpecificStyle = {
  shadowBorder: { top: true, bottom: true },
  bottomOffset: 1.4,
  heightExtraBottom: scale(20),
  widthFirstColumn: () => scale(130),
  borderColor: { light: "#171717" },
  thicknessThin: scale(1.5),
  thickness: scale(2),
  border: {
    ...columnLines("", ""),
    logoBottom: true,
    playersLineBottomThin: true,
    lastLineTopThin: true,
  },
  backgroundColor: {
    gameStatusTemplate: { dark: "#00000088" },
    playersLineFirst: { light: "#171717", dark: "#00000088" },
    playersLineOthers: { light: "#fafafa", dark: "#00000088" },
    extraScrollTop: { light: "#fafafa", dark: "#00000055" },
    scrollView: { light: "#fafafa", dark: "#00000055" },
    ...striped,
    scoreLine10: subtotalVeil,
    scoreLine15: subtotalVeil,
  },
  // The titles' ground, their letters, and the lines that part what brings points from what costs some.
  color1: { light: "#737373", dark: "#0a0a0a" },
  color2: { light: "#fafafa", dark: "#e5e5e5" },
  color3: { light: "#404040", dark: "#d4d4d4" },
  // The ship behind the cells.
  color4: { light: "#00000014", dark: "#ffffff14" },
  modal: "teal",
  refreshButtonStyles: [c.itemsStart, { paddingLeft: scale(6) }],
  logo: { light: "#d4d4d4" },
  textPlayersNames: { light: "#171717" },
  textItems: { light: "#171717" },
  textInputPoints: { light: "#262626" },
  textFinalScore: { light: "#171717" },
  tab: { light: "#006680", dark: "#004055" },
  keyboardToolbar: { lightBackground: "#006680", lightDisabled: "#004055", lightPrimary: "#fafafa" },
  itemTextStyle: (heightLineBase, row) => {
    // A base of 50 gives letters of 15, unless scale(11) is larger. A subtotal then gets 13.5 with
    // a line height of 19.5, which is taken from the size before it is reduced.
    const fontSize = Math.max(0.3 * heightLineBase, scale(11));
    return isSubtotal(row)
      ? { fontSize: 0.9 * fontSize, lineHeight: 1.3 * fontSize, fontFamily: c.fontEagleLake.fontFamily }
      : { fontSize, lineHeight: 1.17 * fontSize };
  },
  // Ordinary labels start past the upright titles, while a subtotal label may use that width too.
  itemViewStyle: (_height, row) => ({
    paddingLeft: scale(4) + (isSubtotal(row) ? 0 : widthTitles),
    paddingRight: scale(4),
  }),
  fontSizePlayersNames: () => 0.45,
  fontSizeInputsPoints: () => 0.5,
  fontSizeFinalScore: () => 0.55,
  lineHeightFinalScore: () => 0.7,
  font: c.fontLibreBodoniBold.fontFamily,
  fontPlayersNames: c.fontEagleLake.fontFamily,
  fontSigma: c.fontEagleLake.fontFamily,
};
