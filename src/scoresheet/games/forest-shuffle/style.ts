/*
 * Sets the look of the forest sheet, where every second player's column has a ground of its own.
 * Letters and fields get smaller as players are added, and the heights have to match the cells in
 * `rule.ts`.
 */
import { c, colors, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { columnTints } from "../../style/zones";

/**
 * The cards and the cave take both colours; the logo and the sigma take the light one alone.
 */
const dark = { light: "#373631", dark: colors.dark.text };
/**
 * Has to stay a hex of six digits, since `textInputPoints` appends `bf` for an opacity of about
 * 75%.
 */
const bark = { light: "#28170b" };

/**
 * The last two digits are the opacity, about half in light mode.
 */
const moss = { light: "#a9c27180", dark: "#00000055" };
const paper = { light: "#fafafa", dark: "#00000033" };
/** Of every second player. */
const straw = { light: "#faf7ca55", dark: "#00000033" };

/**
 * Only a fifth player makes the names and the final scores smaller.
 */
const letters = (numberOfPlayers: number) => (numberOfPlayers === 5 ? 0.55 : 0.65);
const points = (numberOfPlayers: number) => (numberOfPlayers === 5 ? 0.45 : 0.5);

/**
 * Entry n + 2 is the height of cell n: the 18 zeros are cells 4 to 21, and the 0.75 after them is
 * the total in cell 22. In `backgroundColor`, `columnTints` is spread before the straw entries, so
 * that these win wherever both name a key.
 */
export const style: SpecificStyle = {
  // The fields of the first three rows have no rows of their own.
  coeffsHeightLines: [0.7, 0, 1.7, 1.7, 1.7, 0.75, ...Array<number>(18).fill(0), 0.75, 0],
  heightExtraTop: scale(10),
  heightExtraBottom: scale(20),
  bottomOffset: 0.55,
  thicknessThin: scale(1),
  thickness: scale(1.5),
  thicknessLarge: scale(3),
  shadowBorder: { top: true, bottom: true },
  border: {
    ...columnLines("Large", ""),
    playersLineBottomLarge: true,
    scoreLinesHorizontal: true,
    lastLineTopLarge: true,
  },
  font: c.fontCardenioModernBold.fontFamily,
  fontInputsPoints: c.fontCardenioModernRegular.fontFamily,
  fontSizePlayersNames: letters,
  translateYPlayersNames: () => -0.04,
  // Four players get 0.3, five get 0.25, and any other number falls back to 0.35.
  fontSizeInputsArray: (numberOfPlayers) => ({ 4: 0.3, 5: 0.25 })[numberOfPlayers] ?? 0.35,
  fontSizeSubtotalParent: points,
  fontSizeInputsPoints: points,
  translateYInputsPoints: -0.04,
  fontSizeFinalScore: letters,
  // The antlers stay below the icon that clears the sheet, on a low line too.
  logoStyles: () => ({ paddingTop: scale(13), paddingBottom: scale(5) }),
  // Takes off the paddings of `logoStyles`, 13 and 5, and a little more.
  logoImageStyles: (heightPlayerLine) => ({ maxHeight: heightPlayerLine - scale(19) }),
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(3.5), paddingLeft: scale(4) }],
  // The outlines and the faces of the cards before the rows.
  color1: dark,
  color2: { light: twColors.neutral[50], dark: "#000000ee" },
  itemColorSvg: [undefined, undefined, undefined, dark],
  logo: { light: dark.light },
  sigma: { light: dark.light },
  textPlayersNames: bark,
  textFinalScore: bark,
  textInputPoints: { light: `${bark.light}bf` },
  tab: { light: "#40794b", dark: "#35603d" },
  keyboardToolbar: { lightBackground: "#40794b", lightDisabled: "#35603d", lightPrimary: "#112215" },
  modal: "green",
  backgroundColor: {
    gameStatusTemplate: { dark: "#00000055" },
    playersLine: paper,
    scrollView: paper,
    extraScrollTopEvenGap: paper,
    ...columnTints(moss, []),
    playersLineOdd: straw,
    oddScoreColumns: straw,
    lastLineOdd: straw,
    extraScrollTopOddGap: straw,
    extraScrollBottomOdd: straw,
  },
};
