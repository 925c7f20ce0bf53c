/*
 * Guards the limit of turns for the buttons, which ask here before they add points or a turn.
 */
import { limits } from "@/core/constants";
import { t } from "@/core/language";
import { useStoreCounter, useStoreModal } from "@/core/stores";
import { cellsAtStart } from "@/core/turns";
import { livePlayer } from "@/hooks";

/** Whether the player may have another turn. The player is told when not. */
export function hasTurnLeft(playerUuid: string) {
  const { turnsMax } = limits;
  const scores = livePlayer(playerUuid)?.scores ?? [];
  // Only cells beyond those at the start are turns: 201 cells with one at the start are 200 turns,
  // and with a limit of 200 no other is allowed.
  const turns = scores.length - cellsAtStart(useStoreCounter.getState().currentGame, scores);
  if (turns < turnsMax) return true;
  useStoreModal.getState().openModalAlert({
    title: t("Modal.title.UpdateImpossible"),
    subtitle: t("Modal.subtitle.MaximumTurnLimitReached", { value: turnsMax }),
  });
  return false;
}
