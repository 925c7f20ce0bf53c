/*
 * Holds one game's look for the shared sheet. The first column is dark with white drawings and
 * secondary lines, while the players' columns alternate between paper and grey from the extra
 * scroll space above to the one below.
 */
import { c, colors, scale } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";
import { columnTints } from "../../style/zones";

const black = { light: "#231f20", dark: "#00000088" };
const white = colors.light.textWhite;
/** Of every other player. */
const paper = { light: "#fafafa", dark: "#00000011" };
/**
 * At night the alphas 11 and 55, about 7 and 33 per cent of black, still tell neighbouring columns
 * apart.
 */
const grey = { light: "#e7e7e8", dark: "#00000055" };

/**
 * Serves both the typed points and the final score, which therefore keep one size: 0.6 for one
 * player, 0.4 for five, 0.35 for six, otherwise 0.5.
 */
const points = (numberOfPlayers: number) => ({ 1: 0.6, 5: 0.4, 6: 0.35 })[numberOfPlayers] ?? 0.5;

/**
 * itemColorSvg repeats one colour four times, as many as the numerals in index.ts.
 */
export const style: SpecificStyle = {
  heightExtraTop: scale(100),
  heightExtraBottom: scale(60),
  bottomOffset: 0.8,
  thickness: scale(1.5),
  thicknessLarge: scale(4),
  darkHeaderShadow: true,
  shadowBorder: { top: 0.5, bottom: 1 },
  border: {
    playersBottomLarge: true,
    inputsPointsHorizontal: true,
    noInputsPointsHorizontalIndexes: [0],
    lastLineTopLarge: true,
  },
  borderSecondary: {
    firstColumnHorizontal: true,
    noFirstColumnHorizontalIndexes: [0],
  },
  font: c.fontGoodBrush.fontFamily,
  // Two, three and four players are not listed and get 0.4.
  fontSizePlayersNames: (numberOfPlayers) => ({ 1: 0.5, 5: 0.3, 6: 0.25 })[numberOfPlayers] ?? 0.4,
  fontSizeInputsPoints: points,
  fontSizeFinalScore: points,
  translateYFinalScore: 0.03,
  refreshButtonStyles: [c.justifyStart, { paddingTop: scale(8) }],
  borderColor: { light: black.light },
  borderColorSecondary: { light: paper.light },
  logo: { light: white },
  sigma: { light: white },
  itemColorSvg: Array(4).fill({ light: white, dark: white }),
  refreshButton: { light: "#ffffff88" },
  tab: { light: "#f5a433", dark: "#ee7e12" },
  keyboardToolbar: { lightBackground: "#f5a433", lightDisabled: "#ee7e12", lightPrimary: "#431205" },
  modal: "purple",
  backgroundColor: {
    screen: { dark: "#00000033" },
    scoreSheetStatic: { dark: "#00000033" },
    gameStatusTemplate: { dark: "#00000088" },
    ...columnTints(black, []),
    playersLineEven: paper,
    evenScoreColumns: paper,
    lastLineEven: paper,
    extraScrollTopEvenGap: paper,
    extraScrollBottomEven: paper,
    playersLineOdd: grey,
    oddScoreColumns: grey,
    lastLineOdd: grey,
    extraScrollTopOddGap: grey,
    extraScrollBottomOdd: grey,
  },
};
