import { handleHaptics } from "@/core/device";
import { useStoreCounter } from "@/core/stores";
import { releaseHeldButtons } from "./buttons/heldButtons";

/** The pull on the cards or on a score sheet: pauses the game, or lets it go on. */
export function onRefresh() {
  handleHaptics();
  const { currentGame } = useStoreCounter.getState();
  if (!currentGame) return;
  if (currentGame.status) pauseGame();
  else resumeGame();
}

function pauseGame() {
  const { currentGame, updateDuration, updateGameStatus } = useStoreCounter.getState();
  if (!currentGame?.status) return;
  // The device's clock may have been set back since.
  const played = Math.max(0, Date.now() - currentGame.isStatusTimestamp);
  updateDuration(currentGame.duration + played);
  updateGameStatus(false);
}

export function resumeGame() {
  const { updateIsStatusTimestamp, updateGameStatus } = useStoreCounter.getState();
  updateIsStatusTimestamp();
  updateGameStatus(true);
}

/** Nothing is left undone when the players turn to another screen, or the device to something else. */
export function leaveCounter() {
  releaseHeldButtons();
  useStoreCounter.getState().commitAllPoints();
  if (useStoreCounter.getState().currentGame?.settings.durationCalculationValue) pauseGame();
}
