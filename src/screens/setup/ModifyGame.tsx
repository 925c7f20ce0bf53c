/*
 * Connects the form of a stored game to `handlePressMG`, which decides whether to ask, save or
 * leave. The launch button, the header's back button and the device's back button all end there,
 * told apart only by the origin passed along.
 */
import { useFocusEffect } from "expo-router";
import { handleHaptics } from "@/core/device";
import type { GameRecord } from "@/core/records";
import { onBackButton } from "@/platform/backButton";
import { handlePressMG } from "./actions";
import { fieldsOfModifiedGame } from "./builders";
import { GameForm } from "./gameForm/GameForm";
import { useGameNbPlayers } from "./hooks/useGameNbPlayers";
import { useGameRhf } from "./hooks/useGameRhf";
import { StoredGameForm } from "./StoredGameForm";

export const ModifyGameLayout = () => <StoredGameForm Screen={ModifyGame} />;

/** Changes a stored game in place; both ways out, launch and back, can save it. */
export function ModifyGame({ game }: { game: GameRecord }) {
  const form = useGameRhf();
  const shownPlayers = useGameNbPlayers(game.settings.numberOfPlayersValue);
  const hasNewPlayers = shownPlayers.rows.some((row) => row.isNewPlayer);
  const goBack = () => {
    handlePressMG(form, game, "headerBack");
  };

  // The effect closes over `goBack`, so it is set up anew when that changes and the handler works
  // with the current form and game. Returning true marks the press as handled, so that no default
  // step back follows.
  useFocusEffect(() =>
    onBackButton(() => {
      handleHaptics();
      goBack();
      return true;
    }),
  );

  return (
    <GameForm
      kind="modifyGame"
      form={form}
      counterSettings={game.settings}
      game={game}
      shownPlayers={shownPlayers}
      fields={fieldsOfModifiedGame(game, shownPlayers.numberOfPlayers, hasNewPlayers)}
      onLaunch={() => handlePressMG(form, game, "launchButton")}
      backCallback={goBack}
    />
  );
}
