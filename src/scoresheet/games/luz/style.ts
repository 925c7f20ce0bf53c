/*
 * Holds one game's look for the shared sheet and for LuzSheet, which reads widthExtraRight,
 * thicknessLarge and textItems to draw its right column. Text is sized by the number of players or
 * by the height of a line.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const ink = { light: "#231f20" };
/**
 * The last two digits are alpha: 80 covers about half by day, 44 is a black of about 27 per cent
 * at night.
 */
const veil = { light: "#fff9ff80", dark: "#00000044" };

export const style: SpecificStyle = {
  widthFirstColumn: () => scale(30),
  widthExtraRight: scale(105),
  heightExtraTop: scale(140),
  heightExtraBottom: scale(90),
  bottomOffset: 1.1,
  minusKeyboardIndexLines: [0, 1, 2, 3],
  thickness: scale(1),
  thicknessLarge: scale(1.75),
  border: {
    ...columnLines("", ""),
    playersLineBottomLarge: true,
    scoreLinesHorizontal: true,
    lastLineTopLarge: true,
  },
  font: c.fontAlegreyaBold.fontFamily,
  // One player gets 0.4, five get 0.3, and other counts fall to 0.35.
  fontSizePlayersNames: (numberOfPlayers) => ({ 1: 0.4, 5: 0.3 })[numberOfPlayers] ?? 0.35,
  translateYPlayersNames: () => -0.02,
  itemTextStyle: (heightLineBase) => ({ fontSize: 0.385 * heightLineBase }),
  fontSizeInputsPoints: () => 0.44,
  translateYInputsPoints: -0.016,
  sigmaTextStyle: (heightLineBase) => ({ fontSize: 0.385 * heightLineBase }),
  fontSizeFinalScore: () => 0.385,
  translateYFinalScore: -0.02,
  // The candle stays below the icon that clears the sheet, on a low line too.
  logoStyles: () => ({ paddingTop: scale(15), paddingBottom: scale(4) }),
  // The padding in logoStyles takes 15 + 4 = 19 scaled units of the line, so taking off 21 leaves
  // the image 2 to spare.
  logoImageStyles: (heightPlayerLine) => ({ maxHeight: heightPlayerLine - scale(21) }),
  refreshButtonStyles: [c.justifyStart, { paddingTop: scale(5) }],
  textPlayersNames: ink,
  textItems: ink,
  textInputPoints: ink,
  sigma: ink,
  textFinalScore: ink,
  refreshButton: { light: "#e6b18b", dark: twColors.neutral[600] },
  tab: { light: "#9586cc", dark: "#826bbc" },
  keyboardToolbar: { lightBackground: "#9586cc", lightDisabled: "#826bbc", lightPrimary: "#31274e" },
  modal: "purple",
  backgroundColor: {
    scoreSheetStatic: { dark: "#00000044" },
    extraScrollTop: veil,
    evenScoreLines: veil,
  },
};
