import type { CardProps } from "../cardProps";

/** The width that the score line leaves for the score or the clock, with a little air at the ends. */
export function roomBesideSquare({
  stylesCard,
  numberOfPlayers,
}: Pick<CardProps, "stylesCard" | "numberOfPlayers">) {
  const { widthScore, heightLineCard } = stylesCard;
  // For two players the square is left out already.
  return widthScore - (numberOfPlayers === 2 ? 0 : heightLineCard) - 0.1 * heightLineCard;
}
