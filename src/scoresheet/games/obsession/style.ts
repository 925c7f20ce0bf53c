/*
 * Sets the measures, fonts and colours of a sheet that shows its background picture through
 * half-transparent cells. Sizes of letters are mostly shares that depend on the number of players,
 * and the labels' size depends on the height of a row.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

/**
 * The last two hex digits are opacity: 88 is about 53%, 55 a third.
 */
const typed = { light: "#ececec88", dark: "#00000055" };
/**
 * Goes to the last line and to the third, sixth and ninth entries of scoreLine below, which are
 * the subtotal rows 2, 5 and 8. If a subtotal moves in the rule, that list has to move with it.
 */
const summed = { light: "#b5b5d088", dark: "#00000088" };
const violet = { light: "#615172" };

/**
 * One player gets 0.5, two or three 0.45, and a number that is not in the table falls through to
 * 0.4.
 */
const points = (numberOfPlayers: number) => ({ 1: 0.5, 2: 0.45, 3: 0.45 })[numberOfPlayers] ?? 0.4;

/** Two lines of it fill a row, unless that is high. */
const label = (heightLineBase: number) => {
  // A row of 40 gives letters of 13.6 and lines of 17.68, so two lines take 35.36. From a row of
  // about 41 on, before scaling, the cap of 14 holds and the rest of the height stays free.
  const fontSize = Math.min(0.34 * heightLineBase, scale(14));
  return { fontSize, lineHeight: 1.3 * fontSize, textAlign: "left" } as const;
};

export const style: SpecificStyle = {
  widthFirstColumn: () => scale(120),
  heightExtraBottom: scale(18),
  bottomOffset: 1.2,
  minusKeyboardIndexLines: [1],
  thickness: scale(1.25),
  darkHeaderShadow: true,
  border: {
    ...columnLines("", ""),
    playersTop: true,
    playersLineBottom: true,
    scoreLinesHorizontal: true,
    lastLineBottom: true,
  },
  font: c.fontEBGaramondSemiBold.fontFamily,
  fontPlayersNames: c.fontEBGaramondExtraBold.fontFamily,
  fontInputsPoints: c.fontEBGaramondExtraBold.fontFamily,
  fontFinalScore: c.fontEBGaramondExtraBold.fontFamily,
  fontLogo: c.fontMrDeHaviland.fontFamily,
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers === 1 ? 0.6 : 0.5),
  translateYPlayersNames: () => -0.04,
  fontSizeInputsPoints: points,
  translateYInputsPoints: -0.04,
  // Always a step above the points: 0.55 for one player, 0.45 for four.
  fontSizeFinalScore: (numberOfPlayers) => points(numberOfPlayers) + 0.05,
  translateYFinalScore: -0.03,
  // Right of the labels hang the ornaments of the first player's line.
  itemViewStyle: () => ({ paddingLeft: scale(7), paddingRight: scale(6) }),
  itemTextStyle: label,
  // Same letters as the labels, but with narrower padding, which comes second in the list so that
  // it adds to label.
  sigmaTextStyle: (heightLineBase) => [
    label(heightLineBase),
    { paddingLeft: scale(4), paddingRight: scale(3) },
  ],
  refreshButtonStyles: [c.justifyEnd, c.itemsEnd, { paddingRight: scale(4), paddingBottom: scale(4) }],
  borderColor: { light: "#6a5a7d" },
  logo: { light: "#292032" },
  textPlayersNames: violet,
  textItems: violet,
  textInputPoints: violet,
  sigma: violet,
  textFinalScore: violet,
  refreshButton: { light: "#b77f3f" },
  tab: { light: "#9887ae", dark: "#7b6891" },
  keyboardToolbar: { lightBackground: "#7b6891", lightDisabled: "#615172", lightPrimary: "#292032" },
  modal: "purple",
  backgroundColor: {
    playersLineOthers: typed,
    extraScrollTop: typed,
    ...inOrder("scoreLine", [typed, typed, summed, typed, typed, summed, typed, typed, summed, typed]),
    lastLine: summed,
  },
};
