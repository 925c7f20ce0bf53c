/*
 * Picks the view for the game in progress and keeps it while the counter is in front. The game is
 * copied from the store into local state on each focus, so changes of the store in between don't
 * redraw this component. Losing the focus and leaving the application both run the same leaving
 * step.
 */
import { useFocusEffect } from "expo-router";
import { useCallback, useState } from "react";
import { EmptyPage } from "@/components/history";
import { findGameByName } from "@/core/catalogue";
import { t } from "@/core/language";
import { useStoreCounter } from "@/core/stores";
import { onLeaveApplication } from "@/platform/appState";
import { counterSheetTable } from "@/scoresheet/counterSheets";
import { CounterGeneric } from "./CounterGeneric";
import { leaveCounter } from "./playTime";

const getCurrentGame = () => useStoreCounter.getState().currentGame;

/** The current game, as it is whenever the counter comes to the front: on its score sheet or on player cards. */
export function Counter() {
  const [game, setGame] = useState(getCurrentGame);
  useFocusEffect(
    useCallback(() => {
      // The screen may have stayed mounted while another game was started, so the first value can
      // be outdated.
      setGame(getCurrentGame());
      const removeListener = onLeaveApplication(leaveCounter);
      return () => {
        removeListener();
        leaveCounter();
      };
    }, []),
  );

  if (!game) {
    return <EmptyPage title={t("HeaderCustom.counter")} message={t("strokedText.NoGameInProgress")} />;
  }
  // Only a catalogue game whose slug has an entry in the table gets a score sheet. The key on the
  // game's id mounts the view anew for another game, so no local state carries over.
  const catalogueGame = findGameByName(game.counter);
  const Sheet = catalogueGame && counterSheetTable[catalogueGame.slug];
  if (!Sheet) return <CounterGeneric key={game.id} game={game} />;
  return (
    <Sheet key={game.id} game={game} template={!!catalogueGame.template} gameSlug={catalogueGame.slug} />
  );
}
