/*
 * Fills a form from a stored game and hands it to `handlePressRG`, which adds the result as a new
 * game and then resets the form. `StoredGameForm` finds the game by the route and provides the
 * form.
 */
import type { GameRecord } from "@/core/records";
import { useBackButtonPrevScreen } from "@/hooks";
import { handlePressRG } from "./actions";
import { fieldsOfRecreatedGame } from "./builders";
import { GameForm } from "./gameForm/GameForm";
import { useGameNbPlayers } from "./hooks/useGameNbPlayers";
import { useGameRhf } from "./hooks/useGameRhf";
import { StoredGameForm } from "./StoredGameForm";

export const RecreateGameLayout = () => <StoredGameForm Screen={RecreateGame} />;

/** Plays a stored game again, as a new one; the stored game stays as it is. */
export function RecreateGame({ game }: { game: GameRecord }) {
  const form = useGameRhf();
  const shownPlayers = useGameNbPlayers(game.settings.numberOfPlayersValue);
  // The device's back button goes to the same place as `backRoute` below; change both together.
  useBackButtonPrevScreen("/history");

  return (
    <GameForm
      kind="recreateGame"
      form={form}
      counterSettings={game.settings}
      game={game}
      shownPlayers={shownPlayers}
      fields={fieldsOfRecreatedGame(game, shownPlayers.numberOfPlayers)}
      onLaunch={() => handlePressRG(form, game)}
      backRoute="/history"
    />
  );
}
