import type { PlayerRecord } from "@/core/records";

/** One player's line: a value for each turn, of which the first is the initial score's. Only active ones are shown. */
export type PlayerSeries = { player: PlayerRecord; values: number[]; isActive: boolean };
