/*
 * Sets the colours, borders and font sizes of one score sheet over a background image that is
 * stretched to fill its area. The player tints are translucent, about 75% opaque by day and 47% in
 * dark mode, so the image stays visible through them.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";
import { inOrder } from "../../style/zones";

/**
 * Black at 20%, given for dark mode only; there is no light entry.
 */
const veil = { dark: "#00000033" };
const amber = "#d98e2b";
const darkAmber = "#a8691a";

export const style: SpecificStyle = {
  backgroundImageContentFit: "fill",
  thickness: scale(2),
  bottomOffset: 1,
  border: { ...columnLines("", ""), playersLineBottom: true, scoreLinesHorizontal: true },
  backgroundColor: {
    ...inOrder("player", [
      { light: "#f6f6b4bf", dark: "#f6f6b477" },
      { light: "#f7d6dcbf", dark: "#f7d6dc77" },
      { light: "#bdccdbbf", dark: "#bdccdb77" },
      { light: "#f0c4a8bf", dark: "#f0c4a877" },
    ]),
    extraScrollTop: veil,
    scoreLines: veil,
    lastLine: veil,
  },
  modal: "orange",
  refreshButton: { light: "#5c4d40", dark: twColors.neutral[500] },
  borderColor: { light: "#a08b75", dark: "#8c8177" },
  textInputPoints: { light: "#4a3d33", dark: "#b3a596" },
  sigma: { light: "#241a12", dark: "#b5a898" },
  textPlayersNames: { light: "#241a12", dark: "#241a12" },
  textFinalScore: { light: "#241a12", dark: "#ddd3c7" },
  tab: { light: amber, dark: darkAmber },
  keyboardToolbar: { lightBackground: amber, lightDisabled: darkAmber, lightPrimary: "#352008" },
  font: c.fontGoodBrush.fontFamily,
  // This size and the two below ignore the number of players, so the text does not shrink as
  // players join.
  fontSizePlayersNames: () => 0.5,
  fontSizeInputsPoints: () => 0.45,
  fontSizeFinalScore: () => 0.5,
};
