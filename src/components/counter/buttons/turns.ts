import { limits } from "@/core/constants";
import { t } from "@/core/language";
import { useStoreCounter, useStoreModal } from "@/core/stores";

/** Whether the player may have another turn. The player is told when not. */
export function hasTurnLeft(playerUuid: string) {
  const { turnsMax } = limits;
  const player = useStoreCounter.getState().currentPlayers.find(({ uuid }) => uuid === playerUuid);
  // The first entry is the initial score.
  if (!player || player.scores.length <= turnsMax) return true;
  useStoreModal.getState().openModalAlert({
    title: t("Modal.title.UpdateImpossible"),
    subtitle: t("Modal.subtitle.MaximumTurnLimitReached", { value: turnsMax }),
  });
  return false;
}
