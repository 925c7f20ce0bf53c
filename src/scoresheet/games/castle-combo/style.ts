/*
 * Sets the look of a sheet in blues, with a tinted first column, vertical lines between the
 * players and rows of slightly uneven height. The colours used more than once are named first, so
 * that the areas that belong together change together.
 */
import { c, colors, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * Keep this and steel as six digits, since an opacity is appended to both: 80 makes the sky about
 * half transparent.
 */
const sky = "#a9d6ef";
const blue = "#3c83b5";
const deepBlue = "#245a80";
const steel = "#2d465a";
const navy = "#1b3453";
const white = colors.light.background;

const firstColumn = { light: `${sky}80`, dark: `${steel}cc` };
const corner = { light: blue, dark: deepBlue };
const letters = { light: twColors.neutral[800] };

/**
 * The fourteen height factors must stay in step with the items: two come before the rows, then ten
 * for the ten pictures (1 up to 1.1), then 1.3 and 0.
 */
export const style: SpecificStyle = {
  bottomOffset: 1.2,
  darkHeaderShadow: true,
  coeffsHeightLines: [1.1, 0.18, 1, 1.05, 1, 1.05, 1, 1.05, 1, 1.05, 1, 1.1, 1.3, 0],
  backgroundColor: {
    header: { light: sky, dark: `${steel}cc` },
    headerFirst: corner,
    extraScrollTop: { light: white },
    scrollView: { light: white },
    extraScrollTopFirst: { light: `${sky}80`, dark: steel },
    items: firstColumn,
    evenScoreLinesGap: firstColumn,
    lastLine: { light: sky, dark: `${steel}cc` },
    lastLineFirst: corner,
    extraScrollBottomFirst: corner,
  },
  border: {
    playerLineVerticalOthers: true,
    scoreLinesVerticalOthers: true,
    lastLineVerticalOthers: true,
    extraScrollTopVerticalOthers: true,
    extraScrollBottomVerticalOthers: true,
    lastLineTopLarge: true,
  },
  borderColor: { light: navy },
  thickness: scale(1),
  thicknessLarge: scale(2.5),
  // Pushed to the end on both axes, while the refresh button is pushed to the start on both, so
  // the two keep to opposite corners.
  logoStyles: () => [c.justifyEnd, c.itemsEnd],
  // Beside the towers.
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingLeft: scale(3), paddingTop: scale(3) }],
  refreshButton: { light: sky },
  modal: "blue",
  textInputPoints: letters,
  textPlayersNames: letters,
  textFinalScore: letters,
  sigma: { light: white },
  tab: { light: blue, dark: deepBlue },
  keyboardToolbar: { lightBackground: blue, lightDisabled: deepBlue, lightPrimary: navy },
  font: c.fontGoodBrush.fontFamily,
  fontSizePlayersNames: () => 0.58,
  // Only exactly five players get the smaller 0.55; four, for example, get 0.6.
  fontSizeInputsPoints: (numberOfPlayers) => (numberOfPlayers === 5 ? 0.55 : 0.6),
  fontSizeFinalScore: (numberOfPlayers) => (numberOfPlayers === 5 ? 0.5 : 0.55),
};
