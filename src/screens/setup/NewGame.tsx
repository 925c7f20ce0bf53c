/*
 * Connects the form for a new game to `handlePressNG`, which starts the game once the values are
 * valid. The default settings and the visible fields come from the stores, so a change there
 * renders the form again. The provider in the layout has to stay around the screen.
 */
import { useRef } from "react";
import { useStoreCounterSettings, useStoreGlobalSettings } from "@/core/stores";
import { useStoreReview } from "@/hooks";
import { returnToTop } from "@/platform/scrollEnds";
import { handlePressNG } from "./actions";
import { fieldsOfNewGame } from "./builders";
import { type FormScrollView, GameForm } from "./gameForm/GameForm";
import { useGameNbPlayers } from "./hooks/useGameNbPlayers";
import { useGameRhf } from "./hooks/useGameRhf";
import { RhfProviderNewGame } from "./providers";

export const NewGameLayout = () => (
  <RhfProviderNewGame>
    <NewGame />
  </RhfProviderNewGame>
);

/** The start screen: everything left empty takes the default settings and players. */
export function NewGame() {
  const counterSettings = useStoreCounterSettings((state) => state.counterSettings);
  const fieldsVisible = useStoreGlobalSettings((state) => state.globalSettings.fieldsVisible);
  const form = useGameRhf();
  const shownPlayers = useGameNbPlayers(counterSettings.numberOfPlayersValue);
  // Filled by `GameForm` and read only when the scroll happens. `handlePressNG` waits 500 ms after
  // the launch before it calls this, so the ref may be null by then.
  const scrollView = useRef<FormScrollView>(null);
  useStoreReview();

  return (
    <GameForm
      kind="newGame"
      form={form}
      counterSettings={counterSettings}
      shownPlayers={shownPlayers}
      fields={fieldsOfNewGame(shownPlayers.numberOfPlayers, fieldsVisible)}
      hasCountField={fieldsVisible.numberOfPlayersField}
      onLaunch={() => handlePressNG(form, () => returnToTop(scrollView.current))}
      scrollView={scrollView}
    />
  );
}
