/*
 * Sets the measures, borders, colours and text sizes of the sheet. The exported gap places the
 * second rules in Sheet.tsx, and half of it shifts the logo, the row pictures and the sigma here,
 * which keeps them centred in the space the second rule leaves. A change to the gap therefore
 * moves both.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/** Between the two rules of the sheet's double lines. */
export const spaceDoubleBorder = scale(4);

const fur = "#c77948";
const darkFur = "#ba643c";
const grey = { light: "#8b8887" };
const ink = { light: "#231f20" };

/** Left of the double line. */
const moveX = { translateX: -spaceDoubleBorder / 2 };

/**
 * Panel reads color1 to color6 under names built from the row number, so a search for color3 will
 * not lead to its use. Their last two digits are alpha: ee is about 93% and 99 is 60%, which lets
 * the background show through.
 */
export const style: SpecificStyle = {
  heightExtraTop: { light: scale(140), dark: scale(150) },
  heightExtraBottom: scale(155),
  widthFirstColumn: () => scale(80),
  bottomOffset: 1.5,
  thicknessThin: { light: scale(1.5), dark: scale(1.25) },
  thickness: { light: scale(1.75), dark: scale(1.5) },
  thicknessLarge: { light: scale(2), dark: scale(1.75) },
  borderColor: grey,
  border: { ...columnLines("Thin", "Large"), playersLineBottomLarge: true, lastLineTopLarge: true },
  borderDashed: {
    scoreLinesHorizontal: true,
    strokeDasharray: "5 7",
    noScoreLinesHorizontalIndexes: [5],
  },
  backgroundColor: {
    scoreSheetStatic: { dark: "#00000044" },
    scoreSheetDynamic: { light: "#e1e4e7" },
    gameStatusTemplate: { light: "#e1e4e7" },
  },
  // Behind the points, row by row.
  color1: { light: "#e3d7c8ee", dark: "#593f3599" },
  color2: { light: "#d7c5c3ee", dark: "#67504d99" },
  color3: { light: "#ecececee", dark: "#29292999" },
  color4: { light: "#c5d5cdee", dark: "#22322d99" },
  color5: { light: "#c0d2dcee", dark: "#2e414c99" },
  color6: { light: "#b9d5b7ee", dark: "#324b3099" },
  modal: "orange",
  refreshButton: { light: "#8b888799" },
  refreshButtonStyles: [c.justifyEnd, c.itemsEnd, { paddingBottom: scale(9), paddingRight: scale(10) }],
  logo: grey,
  // Both moves stand in one transform array, because a second transform style would replace the
  // first instead of adding to it.
  logoImageStyles: (heightPlayerLine) => ({
    transform: [{ translateY: -0.06 * heightPlayerLine }, moveX],
  }),
  textPlayersNames: ink,
  textInputPoints: { light: "#000000bf" },
  sigma: grey,
  textFinalScore: ink,
  tab: { light: fur, dark: darkFur },
  keyboardToolbar: { lightBackground: fur, lightDisabled: darkFur, lightPrimary: "#361a14" },
  font: c.fontAlegreyaBold.fontFamily,
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.6 : 0.68),
  translateYPlayersNames: () => -0.15,
  // One lift for each row, in the order of the items, as a share of the line's height: on a line
  // of 50 the first picture rises by 2.5 and the fifth by 4. A new row needs its own number here.
  itemOtherStyles: (heightLine) =>
    [0.05, 0.065, 0.065, 0.067, 0.08, 0.04].map((lift) => ({
      transform: [{ translateY: -lift * heightLine }, moveX],
    })),
  fontSizeInputsPoints: () => 0.7,
  translateYInputsPoints: -0.1,
  fontSizeSigma: 0.48,
  sigmaTextStyle: () => ({ transform: [moveX] }),
  fontSizeFinalScore: () => 0.65,
  translateYFinalScore: -0.03,
};
