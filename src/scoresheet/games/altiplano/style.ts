/*
 * Sets the heights, colours, lines and text sizes of a ten-row sheet. Sizes that depend on the
 * number of players are functions, the rest are fixed values.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const veil = { light: "#fafafacc" };

/**
 * The ten row heights stand between two leading and two trailing values, so adding a row means
 * adding a value there. The style for the shifted picture is found by position too: five empty
 * entries put it at index 5.
 */
export const style: SpecificStyle = {
  coeffsHeightLines: [0.74, 0, 1.08, 1, 1.08, 1, 1.08, 1, 1.08, 1, 1.34, 1, 0.74, 0],
  // Columns for players need room, so the first one shrinks: 110 for three players, 100 for four,
  // 90 for five, before scaling.
  widthFirstColumn: (numberOfPlayers) => scale({ 4: 100, 5: 90 }[numberOfPlayers] ?? 110),
  heightExtraTop: scale(18),
  bottomOffset: 1.2,
  // One picture for two rows.
  itemOtherStyles: (height) => [{}, {}, {}, {}, {}, { transform: [{ translateY: height / 2 }] }],
  backgroundColor: { playersLine: veil, oddScoreLinesGap: veil },
  border: {
    ...columnLines("", ""),
    playersLineTop: true,
    playersLineBottomThin: true,
    scoreLinesHorizontalThin: true,
    lastLineTop: true,
  },
  thickness: scale(3),
  thicknessThin: scale(1.5),
  modal: "green",
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(6), paddingLeft: scale(4) }],
  refreshButton: { light: "#8f9640" },
  textPlayersNames: { light: "#7e3a22" },
  textFinalScore: { light: "#0a0a0aee" },
  textInputPoints: { light: "#0a0a0abb" },
  borderColor: { light: "#b6be6aff" },
  tab: { light: "#a54d25", dark: "#7e3a22" },
  keyboardToolbar: { lightBackground: "#a54d25", lightDisabled: "#7e3a22", lightPrimary: "#3b170d" },
  font: c.fontChewy.fontFamily,
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers === 5 ? 0.6 : 0.65),
  translateYPlayersNames: () => -0.03,
  fontSizeInputsPoints: () => 0.45,
  translateYInputsPoints: -0.01,
  fontSizeFinalScore: () => 0.65,
  translateYFinalScore: 0.06,
};
