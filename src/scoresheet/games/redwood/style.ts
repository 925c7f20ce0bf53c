/*
 * Sets colours, borders and sizes, and makes two neighbouring rows look like one in the points
 * columns. The field of the upper row is stretched over the lower one, whose own cell is blank,
 * and the line of the lower row is left out there. The two penalty rows stand out by red tints.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * Only a light value is given here, as in several other colours of this style.
 */
const bark = { light: "#331812" };
const red = "#ed1a2c";
const ash = { light: "#99999988", dark: "#444444aa" };

/** What these two rows count is entered together. */
const sharedRow = 7;
/**
 * Derived from the shared row, so that the left-out line moves along with the stretched field.
 */
const rowBelow = sharedRow + 1;

export const style: SpecificStyle = {
  coeffsHeightLines: [0.8, 0, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 0],
  // A fixed width, whatever the number of players.
  widthFirstColumn: () => scale(120),
  bottomOffset: 0.9,
  darkHeaderShadow: true,
  thickness: scale(2.5),
  borderColor: { light: "#391a19" },
  border: {
    ...columnLines("", ""),
    playersLineBottom: true,
    firstColumnHorizontal: true,
    noFirstColumnHorizontalIndexes: [0],
    inputsPointsHorizontal: true,
    noInputsPointsHorizontalIndexes: [0, rowBelow],
    lastLineTop: true,
  },
  // Lifts the shared row over its neighbour, which comes later and would otherwise cover the lower
  // half of the field.
  inputPointsViewStyle: (row) => (row === sharedRow ? { zIndex: 1 } : undefined),
  // Twice the row's own height reaches the end of the row below only while both are equally high,
  // as their equal height factors make them.
  inputPointsOtherStyles: (row) => (row === sharedRow ? { top: 0, height: "200%" } : undefined),
  backgroundColor: {
    screen: { dark: "#00000033" },
    header: { light: "#93735880", dark: "#00000088" },
    firstScoreColumn: { dark: "#00000055" },
    scoreLine7: { light: `${red}19`, dark: `${red}19` },
    firstScoreColumnLine9: { light: "#aaaaaaaa", dark: "#555555aa" },
    firstScoreColumnLine10: ash,
    scoreLine10: { light: `${red}66`, dark: `${red}66` },
    inputsPoints10: ash,
    lastLine: { light: "#e3b1d177", dark: "#ab869d77" },
  },
  modal: "green",
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(4), paddingLeft: scale(9) }],
  refreshButton: { light: "#33181288" },
  logo: { light: "#331812bf" },
  textPlayersNames: bark,
  textInputPoints: { light: "#331812bf" },
  textInputPointsLine7: { light: `${red}ee`, dark: "#c70e1e" },
  textInputPointsLine10: { light: "#7a0d17", dark: "#ffc2c6" },
  sigma: bark,
  textFinalScore: bark,
  tab: { light: "#408237", dark: "#35672e" },
  keyboardToolbar: { lightBackground: "#408237", lightDisabled: "#35672e", lightPrimary: "#10240f" },
  font: c.fontGoodBrush.fontFamily,
  // One or two players get larger letters; from three on the names stay at 0.52.
  fontSizePlayersNames: (numberOfPlayers) => ({ 1: 0.65, 2: 0.57 })[numberOfPlayers] ?? 0.52,
  fontSizeInputsPoints: (numberOfPlayers) => ({ 1: 0.68, 2: 0.6, 3: 0.6 })[numberOfPlayers] ?? 0.55,
  fontSizeFinalScore: (numberOfPlayers) => ({ 1: 0.73, 2: 0.65, 3: 0.65 })[numberOfPlayers] ?? 0.6,
  translateYFinalScore: 0.04,
};
