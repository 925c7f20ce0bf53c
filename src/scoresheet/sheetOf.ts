import { type CatalogueGame, findGameByName } from "@/core/catalogue";
import { toNumber } from "@/core/ranking";
import type { GameRecord, PlayerRecord } from "@/core/records";
import { scoreAnew } from "@/core/scoring";
import { ruleOf } from "./rules";

/**
 * The published game on whose score sheet the players count. None if they count on player cards, which a
 * published game's name doesn't rule out: the game can be older than its sheet.
 */
export function sheetOf({ counter, players }: Pick<GameRecord, "counter" | "players">) {
  const published = findGameByName(counter);
  if (!published?.specificScoreSheet) return undefined;
  const isAsLong = players.every(({ scores }) => scores.length === published.scores.length);
  return isAsLong && !isSeriesOfTurns(players, published) ? published : undefined;
}

/**
 * As many turns as the sheet has cells: none is empty, and the last isn't what a sheet would make of the others.
 * That alone holds for finished sheets, too, once their game's rule is mended; but a turn also marks its player, and
 * entries on a sheet don't.
 */
function isSeriesOfTurns(players: PlayerRecord[], { slug, totalCell }: CatalogueGame) {
  if (!players.some(({ isLastActivePlayer }) => isLastActivePlayer)) return false;
  if (players.some(({ scores }) => scores.includes(""))) return false;
  const rule = ruleOf(slug);
  // From the subtotals as they were stored, which an earlier rule may have worked out.
  const totalAlone = { ...rule, derived: rule.derived.slice(-1) };
  const totals = (seated: PlayerRecord[]) => seated.map(({ scores }) => toNumber(scores[totalCell]));
  const totalsOfSheet = totals(scoreAnew(players, totalAlone));
  return totals(players).some((total, seat) => Math.abs(total - totalsOfSheet[seat]!) >= 1);
}
