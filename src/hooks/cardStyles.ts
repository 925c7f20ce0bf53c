import type { Orientation } from "@/platform/orientation";
import { roundToPixel } from "@/platform/screen";
import { sc, sg } from "@/theme";
import type { ScreenMetrics } from "./screenMetrics";

export type CardStyles = ReturnType<typeof cardStyles>;

/** The sizes of a player card and its parts: shares of the screen's width and of the card's line. */
export function cardStyles(numberOfPlayers: number, metrics: ScreenMetrics, orientation: Orientation) {
  const { widthScreen, heightLayoutCounter, heightLayoutLandscape } = metrics;
  const gap = sg.paddingScreenContainer;
  const isLandscape = orientation === "landscape";
  const isPair = numberOfPlayers === 2;
  const isSideBySide = isLandscape && numberOfPlayers >= 2;

  const widthShare = isSideBySide ? widthScreen / 2 : widthScreen;
  const paddingCard = 0.015 * widthShare;
  const gapButtons = 0.5 * paddingCard;
  const borderWidthCard = 0.005 * widthShare;
  const shadowOffsetCard = 0.006 * widthShare;

  const heightCardOfPair = isLandscape
    ? heightLayoutLandscape - 2 * gap - 2 * borderWidthCard - shadowOffsetCard
    : (heightLayoutCounter - 2.5 * gap - 4 * borderWidthCard - 2 * shadowOffsetCard) / 2;

  const heightLine = () => {
    if (isPair) return (heightCardOfPair - 5 * paddingCard - gapButtons) / 5;
    if (!isLandscape || numberOfPlayers < 1) return sc.card.heightLine;
    // One card, or two rows of cards, fill the height above the tab bar.
    const rows = numberOfPlayers === 1 ? 1 : 2;
    const cardFrame = 2 * borderWidthCard + 3 * paddingCard + shadowOffsetCard;
    return (heightLayoutLandscape - (rows + 1) * gap - rows * cardFrame) / (3 * rows);
  };
  const heightLineCard = heightLine();

  const heightCard = isPair
    ? heightCardOfPair
    : 3 * heightLineCard + 3 * paddingCard + 2 * borderWidthCard + shadowOffsetCard;
  const widthCard = isSideBySide ? (widthScreen - 3 * gap) / 2 : widthScreen - 2 * gap;
  const widthButtons = isPair ? widthCard - 2 * paddingCard : widthCard / 2 - 1.5 * paddingCard;

  return {
    paddingCard,
    gapButtons,
    borderWidthCard,
    shadowOffsetCard,
    /** One line of a card: the name, the score or a row of buttons. */
    heightLineCard,
    heightCard,
    /** All cards in one column. */
    heightCardsPortrait: numberOfPlayers * (heightCard + gap),
    widthCard,
    /** Four buttons share a row. */
    widthButton: (widthButtons - 3 * gapButtons) / 4,
    widthScore: isPair ? widthCard - 2 * paddingCard - heightLineCard : widthCard / 2 - 2 * paddingCard,
    shadowOffsetButton: roundToPixel(0.04 * heightLineCard),
    borderRadiusButton: roundToPixel(0.2 * heightLineCard),
    borderWidthButton: roundToPixel(0.03 * heightLineCard),
    borderRadiusCard: roundToPixel(0.3 * heightLineCard),
  };
}
