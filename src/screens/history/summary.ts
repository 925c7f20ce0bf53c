/*
 * Turns a game record into short display texts: a duration, a date and a subtitle that joins the
 * game's name, its players with their totals and its duration. The subtitle calls the other
 * helpers, so a change to the duration or player text shows there too. Names pass through
 * `isolated` before they are joined.
 */
import { atFirstUse } from "@/core/atFirstUse";
import { capitalizeFirstLetter, formatNumber, language, latinDigits, t } from "@/core/language";
import { calculateRanking, toNumber } from "@/core/ranking";
import type { GameRecord } from "@/core/records";
import { sheetOf } from "@/scoresheet/sheetOf";
import { isolated } from "./writingDirection";

/** The short texts by which a player recognises a game. */

/** Two units at most: seconds up to an hour, minutes up to a day. */
export const formatDuration = (milliseconds: number): string => {
  // Each unit is rounded down and the rest is cut, not rounded: 3,725,000 ms is 3725 s, 62 min and
  // 1 h, so the text shows 1 h and 62 % 60 = 2 min and drops the 5 s.
  const seconds = Math.floor(milliseconds / 1000);
  const minutes = Math.floor(seconds / 60);
  const hours = Math.floor(minutes / 60);
  const days = Math.floor(hours / 24);
  if (minutes === 0) return `${seconds}${t("ButtonHistory.s")}`;
  if (hours === 0) return `${minutes}${t("ButtonHistory.min")}${seconds % 60}${t("ButtonHistory.s")}`;
  if (days === 0) return `${hours}${t("ButtonHistory.h")}${minutes % 60}${t("ButtonHistory.min")}`;
  return `${days}${t("ButtonHistory.d")}${hours % 24}${t("ButtonHistory.h")}`;
};

const dateFormat = atFirstUse(
  () =>
    new Intl.DateTimeFormat(language, {
      ...latinDigits,
      weekday: "long",
      day: "2-digit",
      month: "2-digit",
      year: "2-digit",
      hour: "2-digit",
      minute: "2-digit",
    }),
);

export const formattedGameDate = (date: string): string =>
  capitalizeFirstLetter(dateFormat().format(new Date(date)));

/** The best player first, whatever the stored ranks say. */
export const formattedPlayers = ({ players, settings, counter }: GameRecord): string => {
  // Without a sheet, `totalCell` is -1 and `scores.at(-1)` reads the last score as the total.
  const { totalCell = -1, winningCells } = sheetOf({ players, counter }) ?? {};
  return calculateRanking(players, settings.rankingCriterionValue, totalCell, winningCells)
    .sort((a, b) => a.ranking - b.ranking)
    .map(({ name, scores }) => `${isolated(name)} (${formatNumber(toNumber(scores.at(totalCell)))})`)
    .join(", ");
};

/**
 * An empty name is filtered out, so the text doesn't begin with " - ".
 */
export const formattedSubtitle = (game: GameRecord): string =>
  [isolated(game.counter), formattedPlayers(game), formatDuration(game.duration)].filter(Boolean).join(" - ");
