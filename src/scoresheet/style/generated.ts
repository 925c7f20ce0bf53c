import type { PlayerColor } from "@/core/records";
import { c, colors, scale } from "@/theme";
import type { GameSection, TextIn } from "@/translations";
import type { GameSheet } from "../games/gameSheet";
import { labels } from "../items";
import { columnLines } from "./lines";
import type { SpecificStyle } from "./specificStyle";
import { columnTints } from "./zones";

/** A game's section of the texts, and in it the rows' labels. */
type SheetLabels = {
  [Game in GameSection]: { section: Game; labels: readonly TextIn<`Games.${Game}`>[] };
}[GameSection];

/** A sheet in the shared look, told apart by its rows and two hues. */
export type PlainSheet = SheetLabels & {
  /** From light to dark: first column, lines, clear-all icon, labels. */
  main: [string, string, string, string];
  /** From light to dark: the counter tab in light and in dark mode, what stands on it. */
  accent: [string, string, string];
  modal: PlayerColor;
  minusRows?: number[];
  threeDigits?: number[];
  /** On how many lines a label can stand: sentences need more than names. */
  labelLines?: number;
};

export const plainSheet = (sheet: PlainSheet): GameSheet => ({
  style: generateScoreSheet(sheet),
  items: labels(sheet.section, sheet.labels),
});

/** The bands above and below a sheet, and the room above the keyboard, by its number of rows from 3 on. */
const dimensionsFrom3 = [
  [170, 210, 1.4],
  [155, 185, 1.4],
  [130, 160, 1.4],
  [105, 135, 1.35],
  [75, 105, 1.35],
  [55, 85, 1.3],
  [35, 65, 1.3],
  [15, 45, 1.3],
  [5, 25, 1.3],
  [0, 20, 1.4],
] as const;

/** The fewer its rows, the taller the bands of a sheet. */
export function dimensions(numberOfLines: number) {
  const [top, bottom, bottomOffset] = dimensionsFrom3[numberOfLines - 3] ?? dimensionsFrom3.at(-1)!;
  return {
    heightExtraTop: { light: scale(top), dark: scale(top) },
    heightExtraBottom: { light: scale(bottom), dark: scale(bottom) },
    bottomOffset,
  };
}

/** Half seen through, over the dark ground. */
const veiled = (color: string) => `${color}77`;

export function generateScoreSheet(sheet: Omit<PlainSheet, "section">): SpecificStyle {
  const [light, middle, strong, dark] = sheet.main;
  const [accent, accentStrong, accentDark] = sheet.accent;
  const firstColumn = { light, dark: veiled(middle) };
  const letters = (numberOfPlayers: number) => ({ 1: 0.7, 5: 0.55 })[numberOfPlayers] ?? 0.65;

  return {
    ...dimensions(sheet.labels.length),
    minusKeyboardIndexLines: sheet.minusRows,
    threeDigitsInputPointsIndexLines: sheet.threeDigits,
    modal: sheet.modal,
    widthFirstColumn: () => scale(100),
    itemTextNumberOfLines: () => sheet.labelLines ?? 3,
    shadowBorder: { top: true, bottom: true },
    thickness: { light: scale(1.25), dark: scale(1.25) },
    thicknessLarge: { light: scale(2), dark: scale(2) },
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
    fontSizeInputsPoints: letters,
    fontSizeFinalScore: letters,
    translateYPlayersNames: (numberOfPlayers) => (numberOfPlayers === 5 ? -0.05 : -0.03),
    itemTextStyle: (heightLineBase) => ({ fontSize: Math.max(0.25 * heightLineBase, scale(11)) }),
    logoTextStyle: (heightLineBase) => ({ fontSize: Math.max(0.3 * heightLineBase, scale(13)) }),
    sigmaTextStyle: (heightLineBase) => ({ fontSize: Math.max(0.3 * heightLineBase, scale(13)) }),
    refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
    borderColor: { light: middle, dark: veiled(light) },
    textItems: { light: dark },
    logo: { light: "#fafafa" },
    sigma: { light: "#fafafa" },
    refreshButton: { light: strong, dark: strong },
    tab: { light: accent, dark: accentStrong },
    keyboardToolbar: { lightBackground: accent, lightDisabled: accentStrong, lightPrimary: accentDark },
    backgroundColor: {
      scoreSheetDynamic: { light: "#fafafa" },
      scoreSheetStatic: { dark: "#00000033" },
      gameStatusTemplate: { dark: veiled(middle) },
      gameStatus: { dark: colors.dark.gameStatusMessage },
      ...columnTints(firstColumn, []),
    },
  };
}
