import { defaultCounterSettings } from "@/core/constants";
import { t } from "@/core/language";
import type { GameRecord } from "@/core/records";
import { addStoredGames, getAllGames } from "@/core/storage";
import { useStoreCounter, useStoreGames } from "@/core/stores";

/** Stores games from outside and opens the newest of all; throws, with a text for the user, when it can't. */
export const storeGames = (games: GameRecord[]) => {
  const { commitAllPoints, setCurrentGame } = useStoreCounter.getState();
  // Before the games are read back, or the turn in hand would be missing from them.
  commitAllPoints();
  if (!addStoredGames(games.map(withNumberOfDices))) throw new Error(t("Modal.subtitle.UnableToSaveGames"));
  const all = getAllGames();
  useStoreGames.getState().setGames(all);
  setCurrentGame(all[0] ?? null);
  if (all.length === 0) throw new Error(t("Modal.subtitle.UpdateThenTryAgain"));
};

/** Without it the next start would take the game for an old one and empty its dice texts. */
const withNumberOfDices = (game: GameRecord): GameRecord => ({
  ...game,
  settings: { ...game.settings, numberOfDicesValue: game.settings.numberOfDicesValue ?? numberOfDicesValue },
});

const { numberOfDicesValue } = defaultCounterSettings;
