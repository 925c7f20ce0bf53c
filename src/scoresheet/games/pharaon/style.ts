/*
 * Sets the look of a sheet with a few solid lines and otherwise dashed ones, in greens and dark
 * ink. Sizes depend on the number of players, and the dark mode lays one translucent grey over
 * most zones.
 */
import { c, scale, twColors } from "@/theme";
import { columnLines } from "../../style/lines";
import type { SpecificStyle } from "../../style/specificStyle";

const { neutral } = twColors;
const green = { 600: "#4c7727", 700: "#426625", 950: "#17260d" };
/**
 * Has no light value, so the zones that use it get a colour from here in dark mode only; cc is 80%
 * opaque.
 */
const night = { dark: `${neutral[700]}cc` };
const ink = { light: "#331e17" };

const letters = (numberOfPlayers: number) => (numberOfPlayers === 5 ? 0.4 : 0.45);

/**
 * The first vertical line of the players' row is solid, so the dashed set clears it after
 * spreading columnLines; placed before the spread, the undefined could be overwritten.
 */
export const style: SpecificStyle = {
  heightExtraTop: scale(12),
  heightExtraBottom: scale(24),
  bottomOffset: 1,
  thickness: scale(4),
  border: { playersTop: true, playerLineVerticalFirst: true, logoBottom: true, lastLineBottom: true },
  borderDashed: {
    strokeDasharray: "10, 5",
    ...columnLines("", ""),
    playerLineVerticalFirst: undefined,
    playersBottom: true,
    scoreLinesHorizontal: true,
  },
  font: c.fontOldNewspaperTypes.fontFamily,
  fontSizePlayersNames: (numberOfPlayers) => ({ 4: 0.4, 5: 0.34 })[numberOfPlayers] ?? 0.45,
  translateYPlayersNames: () => -0.04,
  fontSizeInputsPoints: letters,
  translateYInputsPoints: -0.1,
  fontSizeFinalScore: (numberOfPlayers) => (numberOfPlayers === 5 ? 0.38 : 0.5),
  translateYFinalScore: -0.05,
  // One entry per item: the first sign rises by scale(2), the other six by scale(5).
  itemOtherStyles: () => [2, 5, 5, 5, 5, 5, 5].map((up) => ({ transform: [{ translateY: -scale(up) }] })),
  sigmaImageStyles: { transform: [{ translateY: -scale(3) }] },
  borderColor: { light: "#342522", dark: neutral[900] },
  textPlayersNames: { light: green[700] },
  textInputPoints: ink,
  textFinalScore: ink,
  refreshButton: { light: "#e7d6c1", dark: neutral[500] },
  tab: { light: green[600], dark: green[700] },
  keyboardToolbar: { lightBackground: green[600], lightDisabled: green[700], lightPrimary: green[950] },
  modal: "green",
  backgroundColor: { playersLineOthers: night, extraScrollTop: night, scoreLines: night, lastLine: night },
};
