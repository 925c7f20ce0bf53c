/*
 * The look of the Everdell sheet, built from five palettes that tell apart the groups its rows
 * belong to. A table of rows picks four shades per row, and the style splits it into label colours
 * and row colours through inOrder. The strongest shades of the same palettes colour the letter
 * strip, so strip and rows of a group match. The closing lines below the rows use green, the
 * palette of the last row.
 */
import { c, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

/** The strip of letters before the rows' labels. */
export const widthOfGroups = scale(20);

/**
 * This palette colours the first five rows and also the names' line, the tab and the keyboard
 * toolbar, so a changed shade reaches beyond the rows.
 */
const brown = {
  100: "#f2eacf",
  200: "#e7d4a1",
  300: "#d8b76a",
  400: "#cc9d43",
  500: "#bd8935",
  600: "#a26b2c",
  700: "#824f26",
  800: "#6d4226",
  900: "#5e3825",
  950: "#361d12",
};
/**
 * For the three rows at 5 to 7. The middle one takes other shades than its neighbours, so that
 * rows within a group stay distinct.
 */
const teal = {
  100: "#d8efec",
  200: "#b2ddd9",
  300: "#7fc3bf",
  400: "#59a8a6",
  500: "#3f8d8c",
  600: "#316f70",
  700: "#2a5a5b",
  900: "#233d3e",
  950: "#0f2324",
};
/**
 * For the two rows at 8 and 9.
 */
const grey = {
  100: "#e0e7e5",
  200: "#c7d2d0",
  300: "#9badaa",
  400: "#768b89",
  500: "#5b716e",
  600: "#485958",
  700: "#3c4948",
  900: "#2d3434",
  950: "#171c1c",
};
/**
 * For the single row at 10. This and the other palettes list just some steps, so a shade has to be
 * added here before a row can use it.
 */
const olive = {
  200: "#e6eea8",
  400: "#bed14a",
  500: "#9fb62c",
  700: "#5f6f1c",
  800: "#4c581c",
  950: "#21290a",
};
/**
 * For the last row, at 11, and for the total and the space below it.
 */
const green = {
  100: "#dfece0",
  200: "#c0dac4",
  300: "#96bfa0",
  400: "#6a9f78",
  500: "#488159",
  700: "#2b5138",
  800: "#24412e",
  900: "#1e3627",
  950: "#101e16",
};

/** Behind a row's label and behind the row, in light and in dark mode. */
const rows = [
  [brown[300], brown[100], brown[800], brown[900]],
  [brown[400], brown[200], brown[900], brown[950]],
  [brown[300], brown[100], brown[800], brown[900]],
  [brown[400], brown[200], brown[900], brown[950]],
  [brown[300], brown[100], brown[800], brown[900]],
  [teal[300], teal[100], teal[700], teal[900]],
  [teal[400], teal[200], teal[600], teal[700]],
  [teal[300], teal[100], teal[700], teal[900]],
  [grey[300], grey[100], grey[700], grey[900]],
  [grey[400], grey[200], grey[600], grey[700]],
  [olive[400], olive[200], olive[700], olive[800]],
  [green[400], green[200], green[700], green[800]],
] as const;

/**
 * Looks the number of players up in a small table and falls back to 0.7 when it is not there: 5
 * gives 0.6, 6 gives 0.55, and 2 gives 0.7. More columns leave less width for each, hence the
 * smaller letters.
 */
const letters = (numberOfPlayers: number) => ({ 5: 0.6, 6: 0.55 })[numberOfPlayers] ?? 0.7;

/**
 * A row's four shades are read by position. The label takes the first and third, the row the
 * second and fourth, so the first row gives brown 300 and 800 to its label and brown 100 and 900
 * to its points. Swapping entries in the table would mix up light and dark mode.
 */
export const style: SpecificStyle = {
  widthFirstColumn: () => scale(100),
  heightExtraBottom: scale(25),
  bottomOffset: 1.4,
  thicknessThin: scale(1),
  thickness: scale(1.25),
  thicknessLarge: scale(1.75),
  shadowBorder: { top: true, bottom: true },
  border: {
    playersLineBottomLarge: true,
    lastLineTopLarge: true,
    playerLineVerticalOthers: true,
    extraScrollTopVerticalOthersThin: true,
    scoreLinesVerticalOthersThin: true,
    lastLineVerticalOthers: true,
    extraScrollBottomVerticalOthers: true,
  },
  font: c.fontCookie.fontFamily,
  fontSizePlayersNames: letters,
  fontSizeInputsPoints: letters,
  fontSizeFinalScore: letters,
  translateYFinalScore: 0.03,
  fontSizeLogo: 0.55,
  fontSizeSigma: 0.55,
  // The left padding leaves out the letter strip, which is laid over the rows, plus 5 units of
  // air. Of the column's 100 units about 70 remain for the label, so a wider strip or a longer
  // label needs a wider column.
  itemViewStyle: () => ({ paddingLeft: widthOfGroups + scale(5), paddingRight: scale(5) }),
  // Proportional to the line's height: 40 gives a size of 16.
  itemTextStyle: (heightLineBase) => ({ fontSize: 0.4 * heightLineBase }),
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(5) }],
  // The game and its expansions.
  color1: { light: brown[500], dark: brown[950] },
  color2: { light: teal[500], dark: teal[950] },
  color3: { light: grey[500], dark: grey[950] },
  color4: { light: olive[500], dark: olive[950] },
  color5: { light: green[500], dark: green[950] },
  textItems: { light: "#000000bb", dark: "#ffffff66" },
  textPlayersNames: { light: brown[100] },
  textInputPoints: { light: "#000000bf", dark: "#ffffff55" },
  textFinalScore: { light: "#0a0a0a" },
  logo: { light: brown[100] },
  sigma: { light: "#0a0a0a" },
  borderColor: { light: "#00000066", dark: "#0a0a0a" },
  refreshButton: { light: brown[300] },
  tab: { light: brown[600], dark: brown[800] },
  keyboardToolbar: { lightBackground: brown[700], lightDisabled: brown[800], lightPrimary: brown[950] },
  modal: "orange",
  backgroundColor: {
    gameStatusTemplate: { dark: twColors.neutral[900] },
    playersLineFirst: { light: brown[700], dark: twColors.neutral[900] },
    playersLineOthers: { light: brown[600], dark: twColors.neutral[800] },
    extraScrollTopFirst: { light: brown[300], dark: brown[800] },
    extraScrollTopOthers: { light: brown[100], dark: brown[900] },
    ...inOrder(
      "firstScoreColumnLine",
      rows.map(([light, , dark]) => ({ light, dark })),
    ),
    ...inOrder(
      "scoreLine",
      rows.map(([, light, , dark]) => ({ light, dark })),
    ),
    lastLineFirst: { light: green[300], dark: green[800] },
    lastLineOthers: { light: green[100], dark: green[900] },
    extraScrollBottomFirst: { light: green[300], dark: green[800] },
    extraScrollBottomOthers: { light: green[100], dark: green[900] },
  },
};
