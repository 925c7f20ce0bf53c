import { sumBefore } from "@/core/scoring";

/** The supremacies behind the sum decide a game without counting. */
export const duel = sumBefore(8);
export const duelWithExpansion = sumBefore(9);
export const duelWithBothExpansions = sumBefore(10);
