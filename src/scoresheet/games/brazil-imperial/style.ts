/*
 * Alternates two translucent tones, cream for even score lines and tan for odd ones, over a
 * background stretched to fill its space. The header takes tan, the last line cream.
 */
import { c, scale } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

/**
 * The opacity falls from about 50 % by day to 27 % at night; tan falls only to 33 %.
 */
const cream = { light: "#f5e5c280", dark: "#f5e5c244" };
const tan = { light: "#e4ab6c80", dark: "#e4ab6c55" };

export const style: SpecificStyle = {
  backgroundImageContentFit: "fill",
  backgroundColor: {
    header: tan,
    extraScrollTop: cream,
    evenScoreLinesGap: cream,
    oddScoreLinesGap: tan,
    lastLine: cream,
  },
  border: { ...columnLines("", ""), playersLineBottom: true },
  thickness: scale(2),
  bottomOffset: 0.85,
  modal: "brown",
  borderColor: { light: "#816c52", dark: "#262018" },
  refreshButton: { light: "#f5e8ce", dark: "#826e4c" },
  tab: { light: "#816c52", dark: "#665342" },
  textPlayersNames: { light: "#483d2e", dark: "#e5e5e5" },
  textFinalScore: { light: "#262018", dark: "#e5e5e5" },
  textInputPoints: { light: "#6c5c44", dark: "#e5e5e5" },
  sigma: { light: "#262018", dark: "#e5e5e5" },
  keyboardToolbar: { lightBackground: "#816c52", lightDisabled: "#665342", lightPrimary: "#2b211d" },
  font: c.fontTahu.fontFamily,
  translateYInputsPoints: 0.04,
  // These sizes ignore the number of players, so crowded sheets keep the same factors.
  fontSizePlayersNames: () => 0.6,
  fontSizeInputsPoints: () => 0.6,
  fontSizeFinalScore: () => 0.65,
  translateYFinalScore: 0.1,
};
