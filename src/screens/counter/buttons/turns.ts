import { limits } from "@/core/constants";
import { t } from "@/core/language";
import { useStoreCounter, useStoreModal } from "@/core/stores";
import { cellsAtStart } from "@/core/turns";
import { livePlayer } from "@/hooks";

/** Whether the player may have another turn. The player is told when not. */
export function hasTurnLeft(playerUuid: string) {
  const { turnsMax } = limits;
  const player = livePlayer(playerUuid);
  const turns = (player?.scores.length ?? 0) - cellsAtStart(useStoreCounter.getState().currentGame);
  if (turns < turnsMax) return true;
  useStoreModal.getState().openModalAlert({
    title: t("Modal.title.UpdateImpossible"),
    subtitle: t("Modal.subtitle.MaximumTurnLimitReached", { value: turnsMax }),
  });
  return false;
}
