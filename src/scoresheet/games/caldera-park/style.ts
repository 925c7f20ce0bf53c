/*
 * Sets the look of a sheet made of separate translucent tiles over a background picture. Gaps and
 * rounded corners part the cells instead of borders, and two shared tile colours cover most of the
 * surface.
 */
import { c, colors, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * Two hex digits for the opacity are appended to some of these shades below, which works only
 * while they are six-digit hex colours.
 */
const { 50: white, 300: lightGrey, 500: grey, 800: darkGrey, 900: black, 950: deepBlack } = twColors.neutral;

// No lines: every cell is a tile of its own on the picture.
const tile = { light: `${white}99`, dark: `${black}ed` };
/**
 * In light mode the totals are more solid than the other tiles, ed (93%) against 99 (60%); in dark
 * mode it is the other way round.
 */
const totalTile = { light: `${white}ed`, dark: `${deepBlack}cc` };
const sage = "#8ba37c";
const olive = "#66743c";
/**
 * Takes a positive distance and negates it. A transform moves only what is drawn, so the
 * neighbours keep their places.
 */
const left = (distance: number) => ({ transform: [{ translateX: -distance }] });

export const style: SpecificStyle = {
  bottomOffset: 1.2,
  gapHorizontal: scale(1.75),
  gapVertical: scale(1.75),
  borderRadius: scale(1.5),
  itemsTranslateX: -0.01,
  logoImageStyles: () => left(scale(1.5)),
  sigmaImageStyles: left(scale(2)),
  refreshButtonStyles: [c.justifyStart, left(scale(1.5))],
  darkHeaderShadow: true,
  backgroundColor: {
    playersLineOthers: tile,
    items: tile,
    inputsPoints: tile,
    noBackgroundInputsPoints: [0],
    lastLineOthers: totalTile,
    extraScrollBottomOthers: totalTile,
  },
  // The mark for the weather, ticked and empty.
  color1: { light: `${white}dd`, dark: `${white}cc` },
  color2: { light: `${white}aa`, dark: `${white}66` },
  logo: { light: `${white}ed`, dark: `${white}ed` },
  refreshButton: { light: `${white}ed`, dark: grey },
  modal: "green",
  tab: { light: sage, dark: olive },
  textInputPoints: { light: darkGrey, dark: lightGrey },
  sigma: { light: colors.light.textWhite },
  textFinalScore: { light: darkGrey },
  textPlayersNames: { light: "#23290f" },
  keyboardToolbar: { lightBackground: "#b9c9ad", lightDisabled: sage, lightPrimary: "#13200f" },
  font: c.fontExo.fontFamily,
  fontSizeInputsPoints: () => 0.5,
  fontSizeFinalScore: () => 0.7,
};
