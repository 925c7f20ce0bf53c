import { limits } from "@/core/constants";

/** What the square of one of the dice does: the first adds a die, the last goes. */
export const diceSquare = (die: number, count: number) => ({
  badge: badgeOf(die, count),
  isBadgeDimmed: die === 1 && count === limits.numberOfDicesMax,
  countAfterPress: countAfterPress(die, count),
});

function badgeOf(die: number, count: number): "add" | "remove" | undefined {
  if (die === 1) return "add";
  return die === count ? "remove" : undefined;
}

function countAfterPress(die: number, count: number) {
  if (die === 1) return Math.min(count + 1, limits.numberOfDicesMax);
  return die === count ? count - 1 : count;
}
