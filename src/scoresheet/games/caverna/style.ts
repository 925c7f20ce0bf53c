/*
 * Sets the look of a dense sheet of thirteen text rows, striped in alternating greys. Counts and
 * points share a cell, so the rows that hold the points get no height, and four extra colours
 * serve the parts of the cell. Letter sizes shrink as players are added, mostly through small
 * lookup tables with a fallback.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const {
  50: white,
  200: pale,
  300: lightGrey,
  500: grey,
  700: darkGrey,
  800: coal,
  900: ink,
  950: black,
} = twColors.neutral;
/**
 * The light half is used again below for the bottom of the first column, so a change here reaches
 * that too.
 */
const corner = { light: "#1c1917", dark: `${black}aa` };
const olive = "#a3962e";
const darkOlive = "#7d7320";

/**
 * The height factors run 1 and 0, thirteen ones for the counts, thirteen zeros for the points,
 * then 1 and 0. A new row needs one more in both groups, or the total's factor falls on the wrong
 * line.
 */
export const style: SpecificStyle = {
  heightExtraBottom: scale(20),
  // A row for each count; the points that follow from it stand in the same cell.
  coeffsHeightLines: [1, 0, ...Array(13).fill(1), ...Array(13).fill(0), 1, 0],
  shadowBorder: { top: true, bottom: true },
  bottomOffset: 1.5,
  // A fixed width that ignores the number of players and the line height.
  widthFirstColumn: () => scale(100),
  thicknessThin: { light: scale(1.25), dark: scale(0.5) },
  thickness: { light: scale(2), dark: scale(1.5) },
  borderColor: { light: "#1c1917" },
  border: {
    ...columnLines("", ""),
    playersLineBottom: true,
    scoreLinesHorizontalThin: true,
    noScoreLinesHorizontalIndexes: [0, 2, 4, 6, 8, 9, 11],
    lastLineTop: true,
  },
  backgroundColor: {
    gameStatusTemplate: { dark: `${black}aa` },
    playersLineFirst: corner,
    playersLineOthers: { light: white, dark: `${black}88` },
    scrollView: { light: white, dark: `${black}55` },
    extraScrollTopFirst: { light: lightGrey, dark: `${black}bb` },
    extraScrollTop: { dark: `${coal}68` },
    evenScoreLines: { light: lightGrey, dark: `${black}aa` },
    oddScoreLines: { light: pale, dark: `${black}33` },
    lastLineFirst: corner,
    lastLine: { light: white, dark: `${black}88` },
    extraScrollBottomFirst: { light: corner.light, dark: `${black}88` },
  },
  // The half for the count, that for the points on even and on odd rows, and the points.
  color1: { light: white, dark: `${darkGrey}55` },
  color2: { light: lightGrey, dark: `${black}aa` },
  color3: { light: pale, dark: `${black}55` },
  color4: { light: coal, dark: lightGrey },
  modal: "gray",
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(5), paddingLeft: scale(2) }],
  logo: { light: white },
  textItems: { light: ink },
  textInputPoints: { light: grey },
  sigma: { light: white },
  tab: { light: olive, dark: darkOlive },
  keyboardToolbar: { lightBackground: olive, lightDisabled: darkOlive, lightPrimary: "#221a08" },
  fontSizeLogo: 0.5,
  // A number missing from the table gives undefined, and ?? then supplies the default: 6 players
  // get 0.45, 2 get 0.7.
  fontSizePlayersNames: (numberOfPlayers) => ({ 5: 0.55, 6: 0.45, 7: 0.4 })[numberOfPlayers] ?? 0.7,
  // Negative values lift the names; the lift shrinks for 5 to 7 players along with the letters.
  translateYPlayersNames: (numberOfPlayers) => ({ 5: -0.07, 6: -0.06, 7: -0.05 })[numberOfPlayers] ?? -0.1,
  // A line height of 50 gives letters of 16 and a text line of 16.48. On low rows scale(10) takes
  // over as the smallest size.
  itemTextStyle: (heightLineBase) => {
    const fontSize = Math.max(0.32 * heightLineBase, scale(10));
    return { fontSize, lineHeight: 1.03 * fontSize };
  },
  fontSizeInputsPoints: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.55 : 0.45),
  fontSizeSigma: 0.5,
  // One and two players get 0.65, three get 0.6, seven get 0.4; four to six fall through to 0.55.
  fontSizeFinalScore: (numberOfPlayers) => ({ 1: 0.65, 2: 0.65, 3: 0.6, 7: 0.4 })[numberOfPlayers] ?? 0.55,
  font: c.fontEBGaramondSemiBold.fontFamily,
  fontPlayersNames: c.fontEBGaramondExtraBold.fontFamily,
  fontInputsPoints: c.fontEBGaramondExtraBold.fontFamily,
  fontFinalScore: c.fontEBGaramondExtraBold.fontFamily,
  fontSigma: c.fontEBGaramondExtraBold.fontFamily,
};
