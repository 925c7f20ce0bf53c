import { defaultCounterSettings } from "@/core/constants";
import { t } from "@/core/language";
import { calculateRanking } from "@/core/ranking";
import type { GameRecord } from "@/core/records";
import { useStoreCounter, useStoreGames } from "@/core/stores";
import { sheetOf } from "@/scoresheet/sheetOf";

/** Stores games from outside and opens the newest of all; throws, with a text for the user, when it can't. */
export const storeGames = (games: GameRecord[]) => {
  const areSaved = useStoreCounter.getState().importGames(games.map(withAllSettings).map(rankedByMarks));
  if (!areSaved) throw new Error(t("Modal.subtitle.UnableToSaveGames"));
  if (useStoreGames.getState().games.length === 0) throw new Error(t("Modal.subtitle.UpdateThenTryAgain"));
};

/** Earlier versions had fewer. The next start would take a game without them for one that is as old as they are. */
const withAllSettings = (game: GameRecord): GameRecord => ({
  ...game,
  settings: { ...defaultCounterSettings, ...game.settings },
});

/** Earlier versions ranked every game by its total alone. */
const rankedByMarks = (game: GameRecord): GameRecord => {
  const { totalCell, winningCells } = sheetOf(game) ?? {};
  if (!winningCells) return game;
  const { rankingCriterionValue } = game.settings;
  return { ...game, players: calculateRanking(game.players, rankingCriterionValue, totalCell, winningCells) };
};
