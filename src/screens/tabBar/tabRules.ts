/*
 * Answers from plain values, without hooks, which tab a path belongs to and which tab has nothing
 * to show yet.
 */
import type { GameRecord } from "@/core/records";
import { hasNoTurns } from "@/core/turns";
import type { VisibleTabSlug } from "@/theme";

/** Screens without a tab of their own, under the tab from which they are reached. */
const screensBehind: Partial<Record<VisibleTabSlug, string[]>> = {
  history: ["/recreateGame", "/modifyGame"],
  settings: ["/defaultPlayers", "/defaultSettings"],
};

export const isShown = (slug: VisibleTabSlug, path: string) => path.startsWith(`/${slug}`);

/**
 * Wider than isShown: /defaultPlayers lights settings without being its screen.
 */
export const isActive = (slug: VisibleTabSlug, path: string) =>
  isShown(slug, path) || (screensBehind[slug] ?? []).some((screen) => path.startsWith(screen));

/**
 * The test for null comes before hasNoTurns, which is given a game.
 */
export function isDisabled(slug: VisibleTabSlug, game: GameRecord | null, noCharts = false) {
  if (slug === "counter") return game === null;
  return slug === "charts" && (game === null || noCharts || hasNoTurns(game));
}
