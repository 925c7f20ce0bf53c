/*
 * Sets the look of the sheet from a few named colours that are used in several places, so that
 * changing one recolours each zone that shares it. Sizes depend on the number of players, with
 * special values for a full table of five.
 */
import { c, colors, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const { neutral } = twColors;

/**
 * Has no dark value; where one is needed, it is spread into a new object with dark added, which
 * leaves this one unchanged for its other users.
 */
const indigo = { light: "#2c3792" };
const ink = { light: "#231f20" };
/**
 * The last two digits are alpha: 66 is 102 of 255, or 40 percent, so the background picture shows
 * through. The strip above the rows and the even rows share it.
 */
const mint = { light: "#9adbb766", dark: "#12422d77" };
const night = { dark: `${neutral[950]}77` };

const points = (numberOfPlayers: number) => (numberOfPlayers === 5 ? 0.45 : 0.5);

export const style: SpecificStyle = {
  widthFirstColumn: () => scale(100),
  heightExtraTop: scale(10),
  heightExtraBottom: scale(24),
  bottomOffset: 1.1,
  thickness: { light: scale(1.5), dark: scale(2) },
  shadowBorder: { top: true, bottom: true },
  border: columnLines("", ""),
  minusKeyboardIndexLines: [6, 8],
  font: c.fontWalterTurncoat.fontFamily,
  fontItemsText: c.fontArchivoCondensedMedium.fontFamily,
  fontLogo: c.fontBebasNeue.fontFamily,
  fontSigma: c.fontBebasNeue.fontFamily,
  // One player gets 0.55, two get 0.5 and five get 0.36; three or four aren't listed and get 0.45.
  fontSizePlayersNames: (numberOfPlayers) => ({ 1: 0.55, 2: 0.5, 5: 0.36 })[numberOfPlayers] ?? 0.45,
  fontSizeInputsPoints: points,
  fontSizeFinalScore: points,
  fontSizeLogo: 0.5,
  translateYLogo: 0.03,
  fontSizeSigma: 0.5,
  itemTextStyle: (heightLineBase) => ({ fontSize: 0.35 * heightLineBase }),
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(4), paddingLeft: scale(3) }],
  borderColor: { ...indigo, dark: "#0a0a0a" },
  textPlayersNames: ink,
  textItems: indigo,
  textInputPoints: ink,
  textFinalScore: ink,
  logo: { light: neutral[50] },
  sigma: indigo,
  refreshButton: { light: "#a9b5f2", dark: "#8591d6" },
  tab: { light: "#2c3792", dark: "#2b367d" },
  keyboardToolbar: { lightBackground: "#3447c1", lightDisabled: "#2b367d", lightPrimary: "#fafafa" },
  modal: "green",
  backgroundColor: {
    gameStatus: { light: colors.light.gameStatusMessage, dark: colors.dark.gameStatusMessage },
    gameStatusTemplate: { dark: "#1d2456" },
    playersLineFirst: { ...indigo, dark: "#1d2456" },
    playersLineOthers: night,
    extraScrollTop: mint,
    evenScoreLines: mint,
    oddScoreLines: { light: "#d4f0e066", dark: "#0d261988" },
    lastLine: night,
  },
};
