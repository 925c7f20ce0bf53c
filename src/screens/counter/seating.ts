import type { GameRecord, PlayerRecord } from "@/core/records";
import type { CardStyles } from "@/hooks";
import type { Orientation } from "@/platform/orientation";

/** The game's players in the order of their cards: row by row, from the left. */
export function cardOrder(
  { players, settings }: Pick<GameRecord, "players" | "settings">,
  orientation: Orientation,
  rankOf: (player: PlayerRecord) => number,
): PlayerRecord[] {
  if (players.length === 2) return players;
  if (orientation === "landscape") return aroundTheTable(players, settings.directionValue);
  const { displayOrderValue } = settings;
  if (displayOrderValue === "ranking") return [...players].sort((a, b) => rankOf(a) - rankOf(b));
  if (displayOrderValue === "reverseRanking") return [...players].sort((a, b) => rankOf(b) - rankOf(a));
  return players;
}

/**
 * Rows of two, so that the players sit around the screen as around a table, the first at the top left.
 * Of an odd number one sits alone at the lower end.
 */
function aroundTheTable(players: PlayerRecord[], isClockwise: boolean): PlayerRecord[] {
  const [first, ...others] = players;
  const clockwise = isClockwise ? players : [first!, ...others.reverse()];
  const rightSide = clockwise.slice(1, 1 + Math.floor(players.length / 2));
  const leftSide = [first!, ...clockwise.slice(1 + rightSide.length).reverse()];
  return leftSide.flatMap((player, row) => [player, ...rightSide.slice(row, row + 1)]);
}

/** Where the card at a place of that order lies, from the top left corner of all cards. */
export function cardPosition(
  place: number,
  numberOfPlayers: number,
  orientation: Orientation,
  { widthCard, heightCard }: CardStyles,
  gap: number,
) {
  if (orientation === "portrait") return { left: 0, top: place * (heightCard + gap) };
  const row = Math.floor(place / 2);
  const isAlone = numberOfPlayers > 1 && place === numberOfPlayers - 1 && place % 2 === 0;
  const column = isAlone ? 0.5 : place % 2;
  return { left: column * (widthCard + gap), top: row * (heightCard + gap) };
}
