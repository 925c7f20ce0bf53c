/*
 * Holds the measures and colours of one sheet as a single constant. Lengths go through `scale`,
 * while most of the type sizes and shifts are bare fractions. Two shared values, `bronze` and
 * `veil`, feed several entries, so changing either recolours the borders, the names' row and the
 * frame around the totals together.
 */
import { c, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

const { neutral } = twColors;
/**
 * Has to stay a six-digit hex colour, because an alpha pair is glued to its end further down: `33`
 * makes #8a724f33, about 20 percent opaque, and `11` about 7 percent.
 */
const bronze = "#8a724f";
const veil = { light: `${bronze}33`, dark: "#0a0a0a77" };

export const style: SpecificStyle = {
  coeffsHeightLines: [0.78, 0.05, 1, 1, 1, 1, 1, 1, 0.78, 0],
  coeffRowGap: 0.9,
  heightExtraTop: scale(28),
  heightExtraBottom: scale(42),
  bottomOffset: 0.75,
  itemsTranslateX: -0.025,
  thickness: scale(1.5),
  thicknessLarge: scale(2),
  borderColor: { light: bronze },
  border: {
    playersLineTop: true,
    playersLineBottom: true,
    playerLineVerticalFirst: true,
    playerLineVerticalOthers: true,
  },
  backgroundColor: {
    playersLine: veil,
    playersLineFirst: { light: "#0a0a0a11", dark: "#fafafa11" },
    firstScoreColumnGap: { light: "#0a0a0a11", dark: "#0a0a0a44" },
    evenScoreLinesGap: { light: "#fafafa99", dark: "#fafafa19" },
    oddScoreLinesGap: { light: `${bronze}11`, dark: `${bronze}33` },
  },
  // The stars and the moon of the ornaments.
  color1: { light: "#70382a", dark: "#70382a" },
  color2: { light: "#a9aaa6", dark: "#a9aaa6" },
  color3: { light: "#a57916", dark: "#a57916" },
  // The two frames around the totals.
  color4: veil,
  color5: { light: "#fafafa33", dark: "#fafafa08" },
  modal: "purple",
  // Beside the hat.
  refreshButtonStyles: [c.justifyStart, c.itemsStart, { paddingTop: scale(4), paddingLeft: scale(4) }],
  refreshButton: { light: "#7a5b6466", dark: neutral[600] },
  textPlayersNames: { light: "#635139", dark: neutral[300] },
  textInputPoints: { light: "#9c8159", dark: neutral[400] },
  textFinalScore: { light: "#2c221c" },
  tab: { light: "#92707b", dark: "#7a5b64" },
  keyboardToolbar: { lightBackground: "#92707b", lightDisabled: "#7a5b64", lightPrimary: "#322528" },
  font: c.fontCardenioModernBold.fontFamily,
  // These three take the number of players in other styles; here the size stays the same however
  // many columns there are.
  fontSizePlayersNames: () => 0.7,
  translateYPlayersNames: () => -0.02,
  fontSizeInputsPoints: () => 0.5,
  translateYInputsPoints: -0.02,
  translateYFinalScore: -0.02,
};
