/*
 * Sets the colours, lines and letter sizes of the sheet, and the two colours that the sheet
 * component paints its stripes and corners with. The extra heights above and below are large
 * because that component places its pictures there.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { columnTints } from "../../style/zones";

const { neutral } = twColors;
/**
 * Colours the box, the tab and the keyboard toolbar alike, so a change here reaches all three.
 */
const red = { light: "#e94a4b", dark: "#d93c3d" };
const peach = { light: "#ffdcc8", dark: "#fec6aa" };
const corn = { light: "#fde9d2", dark: "#fad4ae" };
const total = { light: "#ffe5d0", dark: "#fecdaa" };
const ink = { light: neutral[900], dark: neutral[950] };

/**
 * Looks the size up by player count and falls back for counts not listed: 1 gives 0.55, 2 gives
 * 0.5, and 3 or more give 0.45.
 */
const points = (numberOfPlayers: number) => ({ 1: 0.55, 2: 0.5 })[numberOfPlayers] ?? 0.45;

/**
 * In backgroundColor the spread of columnTints has to come first: the entries after it override
 * its tints, and playersLineFirst is cleared so that the colour of the whole players' line can
 * hold there.
 */
export const style: SpecificStyle = {
  widthFirstColumn: () => scale(75),
  heightExtraTop: scale(45),
  heightExtraBottom: scale(85),
  bottomOffset: 0.9,
  thickness: scale(1.25),
  border: { playersLineTop: true, lastLineBottom: true },
  borderDashed: {
    strokeDasharray: "4 2",
    ...columnLines("", ""),
    playersLineBottom: true,
    scoreLinesHorizontal: true,
  },
  font: c.fontDimbo.fontFamily,
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.55 : 0.45),
  fontSizeInputsPoints: points,
  fontSizeFinalScore: points,
  refreshButtonStyles: [c.justifyEnd, c.itemsEnd, { paddingRight: scale(5), paddingBottom: scale(5) }],
  sigmaImageStyles: { transform: [{ translateY: -scale(8) }] },
  // The box and its stripes.
  color1: red,
  color2: { light: "#ffdfca", dark: "#fec8aa" },
  borderColor: { light: "#df6862", dark: "#c8413a" },
  logo: { light: "#f9ebd7", dark: "#f3d7b5" },
  textPlayersNames: ink,
  textInputPoints: { light: `${neutral[900]}bf`, dark: `${neutral[950]}bf` },
  textFinalScore: ink,
  sigma: ink,
  refreshButton: { light: "#8f2f22", dark: "#7a2418" },
  tab: red,
  keyboardToolbar: { lightBackground: red.light, lightDisabled: red.dark, lightPrimary: "#430c0c" },
  modal: "red",
  backgroundColor: {
    ...columnTints(peach, []),
    playersLineFirst: undefined,
    playersLine: { light: "#e6968a", dark: "#d76c5c" },
    extraScrollTopOthers: corn,
    inputsPoints: corn,
    lastLineOthers: total,
    extraScrollBottomOthers: total,
  },
};
