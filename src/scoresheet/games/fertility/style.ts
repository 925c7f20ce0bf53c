/*
 * Sets sizes, letters and colours for a sheet whose parts all stand on the same translucent stone.
 * The border colour also fills the carved lines that the sheet draws itself.
 */
import { c, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

const { gray, neutral } = twColors;
/**
 * The ending cc is an opacity of 204 in 255, or 80 percent, so what lies behind still shows
 * through.
 */
const stone = { light: `${neutral[300]}cc`, dark: `${neutral[700]}cc` };
const ink = { light: neutral[800] };

export const style: SpecificStyle = {
  coeffsHeightLines: [0.6, 0, 1, 1, 1, 1, 1, 1, 0],
  heightExtraTop: scale(12),
  heightExtraBottom: scale(24),
  bottomOffset: 0.8,
  itemsTranslateX: -0.04,
  font: c.fontCinzel.fontFamily,
  // Names, points and totals each shrink as players are added, down to the fallback: here from
  // three players on, below from four.
  fontSizePlayersNames: (numberOfPlayers) => ({ 1: 0.55, 2: 0.5 })[numberOfPlayers] ?? 0.45,
  fontSizeInputsPoints: (numberOfPlayers) => ({ 1: 0.45, 2: 0.4, 3: 0.35 })[numberOfPlayers] ?? 0.3,
  fontSizeFinalScore: (numberOfPlayers) => ({ 1: 0.5, 2: 0.45, 3: 0.4 })[numberOfPlayers] ?? 0.35,
  translateYFinalScore: 0.04,
  // About half a carved line: it keeps names and totals clear of it.
  thickness: scale(3),
  borderColor: { light: neutral[800], dark: neutral[900] },
  textPlayersNames: ink,
  textInputPoints: { light: neutral[600] },
  textFinalScore: ink,
  tab: { light: gray[500], dark: gray[600] },
  keyboardToolbar: { lightBackground: gray[500], lightDisabled: gray[600], lightPrimary: gray[950] },
  modal: "gray",
  backgroundColor: {
    extraScrollTop: stone,
    playersLineOthers: stone,
    scoreLines: stone,
    lastLine: stone,
  },
};
