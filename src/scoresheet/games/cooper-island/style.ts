import { c, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

/** Of the strip at the edge that numbers the steps of the last scoring. */
export const widthSteps = scale(28);

/** Between the frame's lines and their doubles within the first and the last row. */
export const doubleGap = 6;

const ink = "#2b100c";
const red = "#a03325";
const darkRed = "#7a2318";
const grey = { dark: "#3f3f3f77" };
/** In the middle of the first column beside the strip. */
const besideStrip = { transform: [{ translateX: widthSteps / 2 }] };

const thickness = { light: scale(2), dark: scale(2.5) };

/** On the right of its column, and clear of a double line above (1) or below it (-1). */
const signStyle = (heightLine: number, doubleLine: number) => {
  const lost = Math.abs(doubleLine) * (doubleGap + thickness.dark);
  return {
    alignSelf: "flex-end",
    transform: [
      { translateX: -scale(3) },
      { translateY: (doubleLine * lost) / 2 },
      { scale: 1 - lost / heightLine },
    ],
  } as const;
};

const byPlayers = (one: number, few: number, many: number) => (numberOfPlayers: number) =>
  numberOfPlayers === 1 ? one : numberOfPlayers < 4 ? few : many;

export const style: SpecificStyle = {
  widthFirstColumn: () => scale(92) + widthSteps,
  backgroundColor: { gameStatusTemplate: { dark: "#00000077" }, playersLine: grey, scrollView: grey },
  color1: { light: "#404040b3", dark: "#00000077" },
  shadowBorder: { top: true },
  thickness,
  borderColor: { light: "#7c2e20", dark: twColors.neutral[950] },
  border: { playersLineBottom: true, lastLineTop: true },
  bottomOffset: 0.9,
  modal: "teal",
  refreshButton: { light: red },
  textPlayersNames: { light: ink },
  textInputPoints: { light: `${ink}bf` },
  textFinalScore: { light: ink },
  tab: { light: red, dark: darkRed },
  keyboardToolbar: { lightBackground: red, lightDisabled: darkRed, lightPrimary: "#2a0a05" },
  font: c.fontBDCartoonShout.fontFamily,
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.45 : 0.3),
  fontSizeInputsPoints: byPlayers(0.5, 0.45, 0.42),
  fontSizeFinalScore: byPlayers(0.55, 0.5, 0.45),
  refreshButtonStyles: besideStrip,
  sigmaImageStyles: besideStrip,
  itemOtherStyles: (heightLine) =>
    [1, 0, 0, 0, 0, 0, -1].map((doubleLine) => signStyle(heightLine, doubleLine)),
};
