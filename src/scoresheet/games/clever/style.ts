/*
 * Derives the looks of four related games from one function that takes five area hues, three
 * accent colours and a modal colour. Each exported style spreads the result and then overrides
 * what differs, so the overrides have to come after the spread. Layout, lines and font are shared,
 * and a change in cleverStyle reaches all four.
 */
import { c, colors, scale } from "@/theme";
import { fullGrid } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

/**
 * The tuples fix the lengths, so a game with four or six areas doesn't compile. Opacity digits are
 * appended to the areas, so these must be six-digit hex colours.
 */
type Hues = {
  /** Of the five areas. */
  areas: [string, string, string, string, string];
  /** The counter tab in light and in dark mode, and what stands on it. */
  accent: [string, string, string];
  modal: SpecificStyle["modal"];
};

/**
 * The hue of the sixth row, the foxes, the same in every game.
 */
const red = "#ee2125";
const white = { light: colors.light.textWhite, dark: colors.dark.textWhite };
const names = { light: "#1b1b1d", dark: "#00000077" };
const corner = { light: "#3c3c3f", dark: "#00000077" };
const totals = { light: "#1b1b1d14", dark: "#00000033" };

/**
 * The hues become six rows, painted twice: solid in the first column and at bf (75%) in the
 * players' cells in light mode, both at 77 in dark mode. The first hue also colours the strip
 * above the rows, so pulling the sheet down shows no break. In coeffsHeightLines the 0 after the
 * six ones hides cell 6, where the number of foxes is kept; the total follows in cell 7.
 */
function cleverStyle({ areas, accent, modal }: Hues): SpecificStyle {
  // By position: the tab in light mode, the tab in dark mode, and what stands on it. The keyboard
  // toolbar uses the same three.
  const [light, dark, black] = accent;
  const rows = [...areas, red];
  return {
    bottomOffset: 0.7,
    darkHeaderShadow: true,
    shadowBorder: { top: 0.5, bottom: 0.5 },
    heightExtraTop: scale(20),
    heightExtraBottom: scale(40),
    coeffsHeightLines: [0.8, 0, 1, 1, 1, 1, 1, 1, 0, 1, 0],
    backgroundColor: {
      gameStatusTemplate: { dark: "#00000077" },
      scoreSheetStatic: { dark: "#00000022" },
      scoreSheetDynamic: { light: "#fafafa" },
      playersLineFirst: names,
      playersLineOthers: names,
      extraScrollTopFirst: { light: areas[0], dark: `${areas[0]}b3` },
      extraScrollTopOthers: { light: `${areas[0]}bf`, dark: `${areas[0]}77` },
      ...inOrder(
        "firstScoreColumnLine",
        rows.map((hue) => ({ light: hue, dark: `${hue}77` })),
      ),
      ...inOrder(
        "scoreLine",
        rows.map((hue) => ({ light: `${hue}bf`, dark: `${hue}77` })),
      ),
      lastLine: { light: "#fafafa" },
      lastLineFirst: corner,
      extraScrollBottomFirst: corner,
      lastLineOthers: totals,
      extraScrollBottomOthers: totals,
    },
    borderColor: { light: "#fafafa" },
    thickness: { light: scale(4), dark: scale(3.5) },
    border: fullGrid,
    refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(4), paddingLeft: scale(4) }],
    itemColorSvg: rows.map(() => white),
    fontSizePlayersNames: () => 0.65,
    fontSizeInputsPoints: () => 0.6,
    fontSizeFinalScore: () => 0.6,
    logo: white,
    sigma: white,
    textPlayersNames: white,
    textInputPoints: { light: "#0a0a0acc", dark: "#fafafae6" },
    textFinalScore: { light: "#0a0a0a" },
    modal,
    tab: { light, dark },
    keyboardToolbar: { lightBackground: light, lightDisabled: dark, lightPrimary: black },
    font: c.fontDimbo.fontFamily,
  };
}

/** On the darkest area. */
const paleLetters = { light: "#fafafae6" };

/** In the newer games an area can be worth a hundred points and more. */
const threeDigits = { threeDigitsInputPointsIndexLines: [0, 1, 2, 3, 4] };

/**
 * Line5 counts from one and means the fifth area, #502e92, whereas the index lists such as
 * threeDigitsInputPointsIndexLines count from zero.
 */
export const thatsPrettyCleverStyle: SpecificStyle = {
  ...cleverStyle({
    areas: ["#fed41a", "#1074bc", "#0cae4c", "#f58220", "#502e92"],
    accent: ["#2a9be8", "#1074bc", "#06263d"],
    modal: "blue",
  }),
  textInputPointsLine5: paleLetters,
};

/**
 * The three-digit rows are 0 to 4, the areas; the fox row, 5, isn't among them.
 */
export const twiceAsCleverStyle: SpecificStyle = {
  ...cleverStyle({
    areas: ["#909394", "#fec225", "#0c4fa2", "#8ec73e", "#f287b5"],
    accent: ["#f287b5", "#d9508c", "#3d0a14"],
    modal: "pink",
  }),
  ...threeDigits,
};

export const cleverCubedStyle: SpecificStyle = {
  ...cleverStyle({
    areas: ["#fdc400", "#03979d", "#3e2783", "#b2804a", "#ea5297"],
    accent: ["#fdc400", "#c98a00", "#2e1c05"],
    modal: "yellow",
  }),
  ...threeDigits,
  textInputPointsLine3: paleLetters,
};

/**
 * The spread is shallow, so shadowBorder replaces the whole object from cleverStyle. That is why
 * bottom is given again although it keeps its 0.5 and only top changes, from 0.5 to 0.3.
 */
export const clever4EverStyle: SpecificStyle = {
  ...cleverStyle({
    areas: ["#fdc400", "#009bd9", "#b2b2b2", "#96c11f", "#f088b6"],
    accent: ["#96c11f", "#6f9212", "#16230a"],
    modal: "green",
  }),
  ...threeDigits,
  shadowBorder: { top: 0.3, bottom: 0.5 },
};
