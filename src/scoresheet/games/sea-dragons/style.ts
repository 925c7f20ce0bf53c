/*
 * Makes the sheet look like separate cards: equal gaps both ways and rounded corners take the
 * place of borders. Names, items and the first cell of the totals share one card colour, while the
 * points and the other totals get variants of it.
 */
import { c, scale, twColors } from "@/theme";
import type { SpecificStyle } from "../../style/specificStyle";

const { neutral } = twColors;
const card = { light: "#fffef2", dark: `${neutral[950]}aa` };
/**
 * Used for both directions, so the cards stay evenly spaced.
 */
const gap = scale(2);

export const style: SpecificStyle = {
  coeffsHeightLines: [0.74, 0, 1, 1, 1, 1, 1, 1, 1, 1, 1, 0.05],
  bottomOffset: 0.88,
  // No lines: every cell is a card of its own.
  gapHorizontal: gap,
  gapVertical: gap,
  borderRadius: scale(3),
  itemsTranslateX: -0.028,
  darkHeaderShadow: true,
  backgroundColor: {
    playersLineOthers: card,
    items: card,
    inputsPoints: { light: "#fffef2a6", dark: `${neutral[900]}bb` },
    lastLineFirst: card,
    lastLineOthers: { light: `${neutral[50]}ee`, dark: card.dark },
  },
  modal: "orange",
  refreshButton: { light: "#d4f3ef" },
  textPlayersNames: { light: "#ef4420", dark: "#f36e4a" },
  textInputPoints: { light: `${neutral[950]}cc` },
  sigma: { light: "#231f20ee" },
  textFinalScore: { light: "#231f20ee" },
  tab: { light: "#f36e4a", dark: "#ef4420" },
  keyboardToolbar: { lightBackground: "#f36e4a", lightDisabled: "#ef4420", lightPrimary: "#400a0c" },
  font: c.fontBitter.fontFamily,
  // Only exactly five players get smaller letters. Any other number, even a larger one, takes the
  // second value.
  fontSizePlayersNames: (numberOfPlayers) => (numberOfPlayers === 5 ? 0.5 : 0.65),
  fontSizeInputsPoints: (numberOfPlayers) => (numberOfPlayers === 5 ? 0.4 : 0.45),
  fontSizeFinalScore: (numberOfPlayers) => (numberOfPlayers === 5 ? 0.45 : 0.5),
  translateYFinalScore: 0.04,
};
