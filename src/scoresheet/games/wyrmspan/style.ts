/*
 * Holds the measures, borders, colours and letter sizes of this sheet as one plain object. Most
 * colours are pairs for light and dark mode, and some name only one of them. The numbered colours
 * are read by the badge drawings, and the first column's width and the row heights set the room
 * that Labels.tsx divides up.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * Names a colour for dark mode only; the areas that use it get none from here in light mode.
 */
const shade = { dark: "#00000055" };
/**
 * Light mode only. The input points spread it and add a dark tone of their own.
 */
const slate = { light: "#464445" };
/**
 * Two tones, not two modes, although the names also serve as shorthand keys. color2 and color4
 * pair each with its own mode, while color3 takes the dark tone in light mode so that the dragon
 * stands out from its shield.
 */
const light = twColors.neutral[50];
const dark = twColors.neutral[950];
/**
 * byPlayers(0.6, 0.7) gives 0.6 for exactly five players and 0.7 for any other number, even above
 * five.
 */
const byPlayers = (five: number, others: number) => (numberOfPlayers: number) =>
  numberOfPlayers === 5 ? five : others;

/**
 * The height shares run from top to bottom, with the eight rows between two entries at either end.
 * 1.7 and 3.37 fall to rows 6 and 7, which hold notes and leftovers. In border, columnLines is
 * spread first so that the entries after it win.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [0.8, 0, 1, 1, 1, 1, 1, 1, 1.7, 3.37, 1.1, 0],
  bottomOffset: 1,
  heightExtraBottom: scale(48),
  widthFirstColumn: () => scale(120),
  thickness: scale(1),
  thicknessLarge: scale(1.5),
  borderColor: { light: "#656263" },
  border: {
    ...columnLines("", ""),
    playerLineVerticalFirst: false,
    playerLineVerticalOthers: false,
    playerLineVerticalOthersLarge: true,
    playersLineBottomLarge: true,
    logoBottomLarge: true,
    scoreLinesHorizontal: true,
    lastLineTopLarge: true,
  },
  borderDashed: { strokeDasharray: "1, 3" },
  backgroundColor: {
    playersLineFirst: { light: "#528690", dark: "#000000bb" },
    playersLineOthers: shade,
    oddScoreLinesGap: { light: "#ccd6d880", dark: "#99999955" },
    scoreLines: shade,
    lastLine: shade,
    extraScrollTop: shade,
  },
  // The badge: its one, the disc behind it, the dragon, the shield.
  color1: { light: "#231f20", dark: twColors.neutral[200] },
  color2: { light, dark },
  color3: { light: dark, dark: twColors.neutral[200] },
  color4: { light, dark },
  modal: "teal",
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(4), paddingLeft: scale(4) }],
  refreshButton: { light: "#9bbfc5", dark: "#404040" },
  logo: { light },
  textPlayersNames: { light: "#528690" },
  textItems: { light: "#231f20" },
  textInputPoints: { ...slate, dark: twColors.neutral[300] },
  sigma: { light: "#4f4c4d" },
  textFinalScore: slate,
  tab: { light: "#8ca1c4", dark: "#778ab4" },
  keyboardToolbar: { lightBackground: "#8ca1c4", lightDisabled: "#778ab4", lightPrimary: "#2a2f3c" },
  translateYLogo: 0.03,
  fontSizeLogo: 0.6,
  fontSizePlayersNames: byPlayers(0.6, 0.7),
  fontSizeInputsPoints: byPlayers(0.4, 0.5),
  translateYInputsPoints: -0.03,
  fontSizeSigma: 0.54,
  fontSizeFinalScore: byPlayers(0.45, 0.55),
  translateYFinalScore: 0.03,
  font: c.fontAmarante.fontFamily,
  fontItemsText: c.fontRobotoCondensedRegular.fontFamily,
};
