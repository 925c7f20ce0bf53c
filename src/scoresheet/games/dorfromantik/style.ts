/*
 * Colours and measures for the two cooperative editions. Both styles spread a common base first
 * and then add their own keys, so a key repeated after the spread would win over the base. The
 * numbered colours carry no fixed meaning across games: they mean whatever the edition's own sheet
 * draws with them, so a change has to be checked against that sheet.
 */
import { c, colors, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

const { 50: white, 200: lightGrey, 500: grey } = twColors.neutral;
const paper = { light: white, dark: lightGrey };
/**
 * The last two hex digits are the opacity: 88 is 136 of 255, about 53 percent, so what lies behind
 * still shows through.
 */
const night = "#0a0a0a88";

/** The colours of the pieces and of what is written beside them. */
const base: SpecificStyle = {
  bottomOffset: 3.5,
  refreshButtonStyles: [c.justifyStart, { paddingTop: scale(1) }],
  font: c.fontOpenSansBold.fontFamily,
  textItems: { light: "#ffffffd9", dark: "#ffffffd9" },
  textInputPoints: { light: "#ffffffed", dark: lightGrey },
  color1: paper,
  color6: { light: "#7dced2", dark: "#52b6be" },
  color7: paper,
};

/**
 * The screen has a colour for dark mode only, since in light mode the background picture is to be
 * seen undimmed.
 */
export const dorfromantikStyle: SpecificStyle = {
  ...base,
  backgroundImageContentFit: "fill",
  backgroundColor: { screen: { dark: night }, header: { light: "#3a4a26", dark: night } },
  refreshButton: { light: "#b5c58f", dark: grey },
  modal: "red",
  borderColor: { light: "#ffffffbf", dark: "#ffffffbf" },
  thickness: scale(4),
  color2: { light: "#94b770", dark: "#70984a" },
  color3: { light: "#ffc246", dark: "#ffac20" },
  color4: { light: "#c1665e", dark: "#b15951" },
  color5: { light: "#775442", dark: "#5c4237" },
  // The boxes.
  color8: { light: "#ffffff80", dark: "#ffffff80" },
  // On the crown.
  color9: { light: "#1c2a12", dark: "#0a0a0a" },
  tab: { light: "#b8473d", dark: "#94372f" },
  keyboardToolbar: { lightBackground: "#b8473d", lightDisabled: "#94372f", lightPrimary: "#2d0c09" },
};

/**
 * Shared by the header and the last line, which therefore change together.
 */
const raspberry = { light: "#9d174d", dark: night };

/**
 * This edition has no background picture, so its screen needs a colour in light mode too.
 */
export const dorfromantikSakuraStyle: SpecificStyle = {
  ...base,
  backgroundColor: { screen: { light: "#be185d", dark: night }, header: raspberry, lastLine: raspberry },
  refreshButton: { light: "#f9c6dc", dark: grey },
  modal: "green",
  borderColor: { light: colors.light.borderWhite, dark: colors.dark.borderWhite },
  thickness: scale(2),
  shadowBorder: { top: true, bottom: true },
  color2: { light: "#ed7ac3", dark: "#e351a9" },
  color3: { light: "#7dce62", dark: "#55b136" },
  color4: { light: "#b34f56", dark: "#943c44" },
  color5: { light: "#634438", dark: "#523931" },
  color8: { light: "#831843", dark: "#b02a68" },
  color9: { light: "#8c1038", dark: "#0a0a0a" },
  color10: { light: "#383246", dark: "#383246" },
  color11: { light: "#231f20", dark: "#231f20" },
  // Behind the flags that every territory counts for.
  color12: { light: "#a9144f", dark: night },
  // A box and its tick.
  color13: { light: white, dark: night },
  color14: { light: "#831843", dark: lightGrey },
  tab: { light: "#1f9d74", dark: "#177a5a" },
  keyboardToolbar: { lightBackground: "#1f9d74", lightDisabled: "#177a5a", lightPrimary: "#06231a" },
};
