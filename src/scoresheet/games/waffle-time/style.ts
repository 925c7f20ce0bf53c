/*
 * Sets the measures, lines and colours of the waffle-time sheet. Besides the usual settings it
 * fills color1 to color3, which the logo and the plates read, and gapHorizontal, which the plates
 * and side lines use as well. Several font sizes depend on the number of players.
 */
import { c, colors, scale } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

const orange = { light: "#f58023", dark: "#e66010" };
/**
 * Has to stay a six-digit hex string: borderColor appends 80 to it, giving #36251a80 at half
 * opacity.
 */
const brown = "#36251a";
const rose = "#f9ebe8";

/**
 * With (0.55, 0.6), three or four players get 0.55; one, two, five or more get 0.6.
 */
const byPlayers = (threeOrFour: number, others: number) => (numberOfPlayers: number) =>
  numberOfPlayers === 3 || numberOfPlayers === 4 ? threeOrFour : others;

export const style: SpecificStyle = {
  coeffsHeightLines: [1.23, 0, 0.18, 1, 1, 1, 1, 1, 0.22, 1.23, 0],
  gapHorizontal: scale(5),
  widthFirstColumn: () => scale(100),
  heightExtraTop: scale(65),
  heightExtraBottom: scale(75),
  shadowBorder: { top: true, bottom: true },
  bottomOffset: 1.05,
  thickness: scale(1.5),
  borderColor: { light: `${brown}80` },
  border: {
    playersLineBottom: true,
    lastLineTop: true,
    inputsPointsHorizontal: true,
    noInputsPointsHorizontalIndexes: [0],
  },
  backgroundColor: {
    scoreSheetStatic: { dark: "#00000044" },
    scoreLinesContainer: { light: rose, dark: "#00000033" },
    extraScrollTop: { light: rose, dark: "#00000044" },
    inputsPoints: { light: "#ffffff80", dark: "#00000033" },
    noBackgroundInputsPoints: [0, 6],
  },
  // The logo's waffle and its letters.
  color1: orange,
  color2: { light: brown, dark: colors.dark.text },
  // Behind names and totals.
  color3: { light: "#ffffff80", dark: "#00000055" },
  modal: "orange",
  sigma: { light: brown },
  refreshButton: { light: "#ecbfb5" },
  // Above the end of the name, clear of the waffle.
  refreshButtonStyles: [c.justifyStart, c.itemsEnd, { paddingTop: scale(4), paddingRight: scale(5) }],
  tab: orange,
  keyboardToolbar: { lightBackground: "#f58023", lightDisabled: "#e66010", lightPrimary: "#421708" },
  // Counts missing from the table fall to 0.4: one player gets 0.45, four get 0.35, two, three or
  // five get 0.4.
  fontSizePlayersNames: (numberOfPlayers) => ({ 1: 0.45, 4: 0.35 })[numberOfPlayers] ?? 0.4,
  translateYPlayersNames: () => -0.02,
  fontSizeInputsPoints: byPlayers(0.55, 0.6),
  fontSizeFinalScore: byPlayers(0.4, 0.45),
  translateYFinalScore: 0.01,
  font: c.fontDimbo.fontFamily,
};
