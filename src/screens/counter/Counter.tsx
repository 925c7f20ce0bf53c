import { useFocusEffect } from "expo-router";
import { useCallback, useState } from "react";
import { EmptyPage } from "@/components/EmptyPage";
import { t } from "@/core/language";
import { useStoreCounter } from "@/core/stores";
import { onLeaveApplication } from "@/platform/appState";
import { sheetOf } from "@/scoresheet/sheetOf";
import { useScoreSheets } from "@/scoresheet/useScoreSheets";
import { CounterGeneric } from "./CounterGeneric";
import { leaveCounter, onRefresh } from "./playTime";

const getCurrentGame = () => useStoreCounter.getState().currentGame;

/** The current game on its score sheet or on player cards. */
export function Counter() {
  const game = useLaidOutGame();
  const sheet = game && sheetOf(game);
  const sheets = useScoreSheets(!!sheet);
  useFocusEffect(
    useCallback(() => {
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
  if (!sheet) return <CounterGeneric key={game.id} game={game} />;
  // Until the sheets are there, the ground shows.
  return sheets && <sheets.ScoreSheet key={game.id} game={game} slug={sheet.slug} onPull={onRefresh} />;
}

/**
 * The current game as it was when it became the current one: what changes during play, its views read from the
 * store. Another game is laid out before the counter comes to the front, so that it is drawn only once.
 */
function useLaidOutGame() {
  const [game, setGame] = useState(getCurrentGame);
  // Play keeps a game's settings; only another or a modified game brings others.
  const settings = useStoreCounter((state) => state.currentGame?.settings);
  if (settings !== game?.settings) setGame(getCurrentGame());
  return game;
}
