/*
 * Gives the shared sheet its measures, borders, fonts and colours for one game, as plain values or
 * as small functions of the number of players. A colour may have a light value alone, as ink does;
 * readers then need a fallback for the dark mode, such as the one in DateOfGame.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const ink = { light: "#012751" };

/**
 * fontSizeFinalScore looks the count up in an object: 3 gives 0.48, 4 gives 0.38, and a count that
 * is not listed, such as 2, falls to 0.55.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [0.95, 0, 1, 1, 1, 1, 1, 1, 1.14, 0],
  bottomOffset: 0.7,
  thicknessThin: { light: scale(1.5), dark: scale(1) },
  thickness: { light: scale(2), dark: scale(1.5) },
  thicknessLarge: { light: scale(3), dark: scale(2.5) },
  // Moves the second entry alone, 1.5 scaled units to the right.
  itemOtherStyles: () => [undefined, { transform: [{ translateX: scale(1.5) }] }, undefined],
  border: {
    ...columnLines("Large", "Thin"),
    playersLineBottomLarge: true,
    scoreLinesHorizontal: true,
    noScoreLinesHorizontalIndexes: [5],
    lastLineTopLarge: true,
  },
  font: c.fontTahu.fontFamily,
  // Exactly four players get the smaller 0.44.
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers === 4 ? 0.44 : 0.5),
  translateYPlayersNames: () => 0.04,
  fontSizeInputsPoints: () => 0.5,
  translateYInputsPoints: 0.02,
  // Three digits stay on their tablet.
  fontSizeFinalScore: (numberOfPlayers) => ({ 3: 0.48, 4: 0.38 })[numberOfPlayers] ?? 0.55,
  translateYFinalScore: 0.04,
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(3) }],
  borderColor: { light: "#fde2be", dark: "#feeed6" },
  textPlayersNames: ink,
  textInputPoints: ink,
  textFinalScore: ink,
  refreshButton: { light: "#6b4e4855", dark: twColors.neutral[700] },
  tab: { light: "#0053b0", dark: "#3b7fd4" },
  keyboardToolbar: { lightBackground: "#0053b0", lightDisabled: "#005de3", lightPrimary: "#fafafa" },
  modal: "blue",
  backgroundColor: {
    playersLine: { dark: `${twColors.neutral[950]}99` },
    scrollView: { dark: `${twColors.neutral[950]}77` },
  },
};
