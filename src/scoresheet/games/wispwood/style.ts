import { c, scale } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

/** Of the free height of one row, by the number of players. */
const letters = (numberOfPlayers: number) => ({ 1: 0.7, 2: 0.65, 3: 0.55 })[numberOfPlayers] ?? 0.5;

export const style: SpecificStyle = {
  coeffsHeightLines: [1.15, 0.7, 1, 1, 1, 1, 1, 1, 1, 1.1, 0.05],
  heightExtraTop: scale(120),
  heightExtraBottom: scale(65),
  shadowBorder: { top: 0.2, bottom: 0.25 },
  bottomOffset: 1.5,
  thickness: scale(1.5),
  thicknessThin: scale(1),
  borderColor: { light: "#002d58bf", dark: "#d4d4d4" },
  borderColorSecondary: { light: "#3283b280", dark: "#a3a3a3" },
  border: { playersLineBottom: true, inputsPointsHorizontal: true, noInputsPointsHorizontalIndexes: [0] },
  borderSecondary: { firstColumnHorizontal: true, noFirstColumnHorizontalIndexes: [0] },
  backgroundColor: {
    playersLine: { light: "#ffffff1a", dark: "#00000033" },
    scoreSheetDynamic: { light: "#ffffff1a" },
    scoreSheetStatic: { dark: "#00000033" },
    gameStatusTemplate: { dark: "#00000033" },
  },
  // The boxes, row by row: four kinds of wisps, the trees, the filled grid, the sums.
  color1: { light: "#f0ccacee", dark: "#d86f3799" },
  color2: { light: "#a0d5bbee", dark: "#37926b99" },
  color3: { light: "#91d2d8ee", dark: "#3896a299" },
  color4: { light: "#eaa2c7ee", dark: "#d55f9699" },
  color5: { light: "#d3d4d9ee", dark: "#a4a5b099" },
  color6: { light: "#efefeeee", dark: "#9b9b9599" },
  color7: { light: "#fafafaee", dark: "#0a0a0a99" },
  // Under the totals, and the marks that point from the sums to them: their middle and their edge.
  color8: { light: "#ffffffbb", dark: "#00000066" },
  color9: { light: "#ccd0e4", dark: "#7e7bb0" },
  color10: { light: "#002d58bf", dark: "#262626" },
  // The lines beside the players.
  color11: { light: "#0a0a0abf", dark: "#d4d4d4" },
  modal: "blue",
  refreshButton: { light: "#fafafa" },
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(3), paddingLeft: scale(3) }],
  textPlayersNames: { light: "#fafafa" },
  textInputPoints: { light: "#000000bf", dark: "#e5e5e5" },
  tab: { light: "#ca0636", dark: "#a90835" },
  keyboardToolbar: { lightBackground: "#ca0636", lightDisabled: "#a90835", lightPrimary: "#510017" },
  translateYPlayersNames: () => -0.02,
  fontSizeInputsPoints: letters,
  fontSizeFinalScore: () => 0.6,
  translateYFinalScore: 0.02,
  font: c.fontDimbo.fontFamily,
};
