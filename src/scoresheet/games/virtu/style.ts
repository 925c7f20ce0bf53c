/*
 * Sets the measures, lines and colours of the virtu sheet. Font sizes come from byPlayers, which
 * builds a function of the number of players, while offsets are fixed. Line widths are given per
 * display mode, with a larger one for the two lines marked Large.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * Translucent: cc is 0.8 opacity, 44 about 0.27.
 */
const band = { light: "#ffffffcc", dark: "#40404044" };
const brown = { light: "#513d32" };
const red = { light: "#9b2619", dark: "#80251b" };

/** Five names and points need narrower letters. */
const byPlayers = (five: number, others: number) => (numberOfPlayers: number) =>
  numberOfPlayers === 5 ? five : others;

/**
 * In border the spread has to come first, because later keys win and playerLineVerticalFirst must
 * end up false. byPlayers tests for exactly five: names get 0.65 at 5 players and 0.75 at 4 or 6.
 */
export const style: SpecificStyle = {
  backgroundImageContentFit: "fill",
  coeffsHeightLines: [0.71, 0, 1, 1, 1, 1, 1, 1, 1, 0.71, 0],
  heightExtraTop: scale(48),
  // A secret goal that was missed costs points.
  minusKeyboardIndexLines: [6],
  thickness: { light: scale(2), dark: scale(3) },
  thicknessLarge: { light: scale(3), dark: scale(4.5) },
  bottomOffset: 1,
  borderColor: { light: "#896b47", dark: "#896b47" },
  border: {
    ...columnLines("", ""),
    // The frame around the names has it.
    playerLineVerticalFirst: false,
    playersLineBottomLarge: true,
    lastLineTopLarge: true,
  },
  backgroundColor: { extraScrollTop: band, evenScoreLinesGap: band },
  colorTitle: red,
  modal: "red",
  refreshButton: { light: "#c4be85" },
  textPlayersNames: { light: "#460f09" },
  // Its letters are thin.
  textInputPoints: { light: "#513d32", dark: "#d4d4d4" },
  sigma: brown,
  textFinalScore: brown,
  tab: red,
  keyboardToolbar: { lightBackground: "#9b2619", lightDisabled: "#80251b", lightPrimary: "#460f09" },
  font: c.fontAllura.fontFamily,
  fontSizePlayersNames: byPlayers(0.65, 0.75),
  translateYPlayersNames: () => 0.02,
  fontSizeInputsPoints: byPlayers(0.4, 0.5),
  translateYInputsPoints: 0.03,
  fontSizeFinalScore: byPlayers(0.6, 0.7),
  translateYFinalScore: 0.04,
};
