import { limits } from "@/core/constants";
import { t } from "@/core/language";
import { useStoreModal } from "@/core/stores";
import { livePlayer } from "@/hooks";

/** Whether the player may have another turn. The player is told when not. */
export function hasTurnLeft(playerUuid: string) {
  const { turnsMax } = limits;
  const player = livePlayer(playerUuid);
  // The first entry is the initial score.
  if (!player || player.scores.length <= turnsMax) return true;
  useStoreModal.getState().openModalAlert({
    title: t("Modal.title.UpdateImpossible"),
    subtitle: t("Modal.subtitle.MaximumTurnLimitReached", { value: turnsMax }),
  });
  return false;
}
