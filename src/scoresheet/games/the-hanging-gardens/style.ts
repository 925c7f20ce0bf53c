/*
 * Sets the borders, colours and text sizes of the sheet. Plaster, at 80% opacity, lies behind the
 * points and totals so that the background shows through, and color1 is the same light shade made
 * opaque for the frieze.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const water = "#40515e";
const deepWater = "#3d4a55";
const plaster = { light: "#f9f7e8cc" };
const letters = { light: "#1f262d", dark: "#f4f3f2" };

/**
 * Full rules skip indexes 1 and 2, while dashed ones remain only at 2 and 3. Both pairs mean the
 * two boundaries inside rows 1 to 3, counted by the row above for full rules and by the row below
 * for dashed ones, so the lists must not be copied from one to the other.
 */
export const style: SpecificStyle = {
  bottomOffset: 1,
  thickness: scale(2),
  borderColor: { light: "#867876", dark: "#867876" },
  border: { ...columnLines("", ""), scoreLinesHorizontal: true, noScoreLinesHorizontalIndexes: [1, 2] },
  // The three rows of plants belong together.
  borderDashed: {
    strokeDasharray: "2, 4",
    inputsPointsHorizontal: true,
    noInputsPointsHorizontalIndexes: [0, 1, 4, 5, 6, 7],
    coeffWidthInputsPointsHorizontal: 0.8,
  },
  backgroundColor: {
    extraScrollTopOthers: plaster,
    inputsPoints: plaster,
    lastLineOthers: plaster,
    extraScrollBottomOthers: plaster,
  },
  // Behind the ornament.
  color1: { light: "#f9f7e8", dark: "#594f4f" },
  // Clear of the vine on the column's edge.
  itemsTranslateX: -0.07,
  // The logo starts at the top of its cell, 6 down on a line of 60. The transform after it moves
  // only the picture and leaves the layout alone.
  logoStyles: (heightPlayerLine) => [c.justifyStart, { paddingTop: 0.1 * heightPlayerLine }],
  logoImageStyles: () => ({ transform: [{ translateY: scale(3.5) }] }),
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingLeft: scale(2) }],
  refreshButton: { light: "#c8c2c0", dark: twColors.neutral[400] },
  modal: "green",
  textPlayersNames: { light: "#4e4546", dark: "#e5dea2" },
  textInputPoints: { light: "#594f4f" },
  sigma: letters,
  textFinalScore: letters,
  tab: { light: water, dark: deepWater },
  keyboardToolbar: { lightBackground: water, lightDisabled: deepWater, lightPrimary: "#1f262d" },
  font: c.fontCinzel.fontFamily,
  // Clear of the sprigs.
  playerNameViewStyles: () => ({ transform: [{ scaleX: 0.9 }] }),
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers === 5 ? 0.35 : 0.4),
  translateYPlayersNames: () => -0.05,
  fontSizeInputsPoints: () => 0.4,
  translateYInputsPoints: 0.03,
  fontSizeFinalScore: (numberOfPlayers) => (numberOfPlayers === 5 ? 0.36 : 0.45),
  translateYFinalScore: 0.04,
};
