import { c, colors, scale } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

/** The logo stands on the band; where the line is low, it shrinks for the clear button above it. */
function logoOnBand(heightPlayerLine: number) {
  const height = scale(21);
  const share = Math.min(1, (0.76 * heightPlayerLine - scale(10)) / height);
  const translateY = ((1 - share) * height) / 2;
  return { transform: [{ translateX: scale(-4.5) }, { translateY }, { scale: share }] };
}

export const style: SpecificStyle = {
  coeffsHeightLines: [0.6, 0, 1, 1, 1, 1, 1, 0.72, 0.79, 0],
  bottomOffset: 0.6,
  // Left of the band that runs along the first column.
  itemsTranslateX: -0.1,
  logoImageStyles: logoOnBand,
  refreshButtonStyles: [c.justifyStart, { paddingRight: scale(7.5), paddingTop: scale(1) }],
  thickness: scale(1.5),
  borderColor: { light: "#606163" },
  border: {
    extraScrollTopVerticalOthers: true,
    scoreLinesVerticalOthers: true,
    lastLineVerticalOthers: true,
    extraScrollBottomVerticalOthers: true,
  },
  // The panels of a cell, the figures on them, and the band of keys.
  color1: { light: "#fafafa", dark: "#0a0a0a99" },
  color2: { light: "#e5e5e5", dark: "#525252" },
  color3: { light: "#b39c6d", dark: "#8a7a58" },
  modal: "orange",
  logo: { light: "#606163" },
  refreshButton: { light: "#86878a" },
  tab: { light: "#de8e51", dark: "#a84a26" },
  textInputPoints: { light: "#363535", dark: colors.dark.text },
  textPlayersNames: { light: "#363535" },
  keyboardToolbar: { lightBackground: "#de8e51", lightDisabled: "#d87637", lightPrimary: "#3a1810" },
  font: c.fontCaesarDressing.fontFamily,
  fontSizePlayersNames: () => 0.6,
  translateYPlayersNames: () => -0.05,
  fontSizeInputsPoints: () => 0.3,
  fontSizeFinalScore: () => 0.5,
  lineHeightFinalScore: () => 0.5,
  translateYFinalScore: 0.04,
};
