/*
 * Sets a look of separate tiles: gaps and rounded corners divide the cells, and no border lines
 * are configured. Most cell colours come from one helper, which derives the dark variant from the
 * light one.
 */
import { c, colors, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

const { neutral } = twColors;

/**
 * Adds the alpha 99, 153 of 255 or 60 percent, for dark mode: "#505149" becomes "#50514999". The
 * colour must have six digits, or the result isn't a valid eight-digit one.
 */
const tile = (color: string) => ({ light: color, dark: `${color}99` });
/**
 * Shared by the first cell of the header, the last line and the strip below it, so the last two
 * read as one surface.
 */
const slate = tile("#505149");
const straw = tile("#ebebce");

export const style: SpecificStyle = {
  bottomOffset: 1,
  gapHorizontal: scale(1.75),
  gapVertical: scale(1.75),
  borderRadius: c.roundedXs.borderRadius,
  itemsTranslateX: -0.01,
  font: c.fontNorseBold.fontFamily,
  fontSizePlayersNames: () => 0.7,
  translateYPlayersNames: () => 0.05,
  fontSizeInputsPoints: () => 0.5,
  fontSizeFinalScore: () => 0.55,
  translateYFinalScore: 0.05,
  // Moves the logo left and down within its tile; the sigma below is moved only to the left.
  logoImageStyles: () => ({ transform: [{ translateX: scale(-1.5) }, { translateY: scale(6) }] }),
  sigmaImageStyles: { transform: [{ translateX: scale(-2) }] },
  refreshButtonStyles: [c.justifyStart, { transform: [{ translateX: scale(-1.5) }] }],
  textPlayersNames: { light: "#1e1f14" },
  textInputPoints: { light: neutral[800], dark: neutral[350] },
  textFinalScore: { light: neutral[800] },
  logo: { light: colors.light.textWhite },
  sigma: { light: colors.light.textInverted },
  refreshButton: { light: neutral[400], dark: neutral[500] },
  tab: { light: "#ce4230", dark: "#ae3627" },
  keyboardToolbar: { lightBackground: "#ce4230", lightDisabled: "#ae3627", lightPrimary: "#41140e" },
  modal: "red",
  backgroundColor: {
    screen: { light: "#c3c46e" },
    headerFirst: slate,
    headerOthers: tile("#a0a16a"),
    items: tile("#7f8067"),
    inputsPoints: tile("#dadaad"),
    lastLineFirst: slate,
    lastLineOthers: straw,
    extraScrollBottomFirst: slate,
    extraScrollBottomOthers: straw,
  },
};
