import { handleHaptics } from "@/core/device";
import { useStoreCounter } from "@/core/stores";
import { releaseHeldButtons } from "./buttons/heldButtons";

/** The pull on the cards or on a score sheet: pauses the game, or lets it go on. */
export function onRefresh() {
  handleHaptics();
  const { currentGame, updateGameStatus } = useStoreCounter.getState();
  if (currentGame) updateGameStatus(!currentGame.status);
}

export const resumeGame = () => useStoreCounter.getState().updateGameStatus(true);

/** Nothing is left undone when the players turn to another screen, or the device to something else. */
export function leaveCounter() {
  releaseHeldButtons();
  useStoreCounter.getState().commitAllPoints();
  const { currentGame, updateGameStatus } = useStoreCounter.getState();
  if (currentGame?.status && currentGame.settings.durationCalculationValue) updateGameStatus(false);
}
