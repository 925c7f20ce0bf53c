/*
 * Makes a style for a sheet with a given number of score rows, so that two sheets can share
 * everything but their length.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const { neutral } = twColors;

/**
 * The height list holds two entries, one for each row, and two more: 8 rows give 12 entries, 9
 * rows give 13. The fill is needed because a bare Array(8) has only holes, which would spread as
 * undefined.
 */
export const ikiStyle = (numberOfRows: number): SpecificStyle => ({
  coeffsHeightLines: [0.82, 0, ...Array<number>(numberOfRows).fill(1), 1, 0],
  bottomOffset: 1,
  thickness: scale(3),
  border: { ...columnLines("", ""), playersLineBottom: true, scoreLinesHorizontal: true },
  font: c.fontGoodBrush.fontFamily,
  fontSizePlayersNames: () => 0.55,
  translateYFinalScore: 0.05,
  itemsTranslateX: -0.025,
  translateYLogo: 0.12,
  refreshButtonStyles: [c.justifyStart, { paddingTop: scale(4) }],
  borderColor: { light: `${neutral[950]}bb` },
  textPlayersNames: { light: "#b4224d", dark: "#f4adcb" },
  textFinalScore: { light: neutral[950] },
  refreshButton: { light: neutral[500], dark: neutral[500] },
  tab: { light: "#dd5f95", dark: "#ec7aa8" },
  keyboardToolbar: { lightBackground: "#f4adcb", lightDisabled: "#ec7aa8", lightPrimary: "#4b0c1d" },
  modal: "pink",
});
