import { limits } from "@/core/constants";
import { formatNumber, t } from "@/core/language";
import { toNumber } from "@/core/ranking";
import type { GameRecord, PlayerRecord } from "@/core/records";
import { useStoreModal } from "./modal";
import { useStoreUI } from "./ui";

/** Points that players have entered and can still correct, before they become a turn. */
export type PendingPoints = {
  /** The players, by uuid, whose pending points are on display: until the delay ends, also when they are 0 again. */
  enteringPlayers: string[];
  /** Both start the player's delay anew and save nothing. */
  updatePointsPlayer: (playerUuid: string, delta: number) => void;
  resetPointsPlayer: (playerUuid: string) => void;
  /** Ends the delay: the points become a turn, unless the score would leave its limits. */
  commitPoints: (playerUuid: string) => void;
  commitAllPoints: () => void;
};

/** What they need of the counter store around them. */
type Counter = PendingPoints & {
  currentGame: GameRecord | null;
  currentPlayers: PlayerRecord[];
  updateGame: (playerUuid: string, points: number) => void;
};

export const pendingPoints = (set: (change: Partial<Counter>) => void, get: () => Counter): PendingPoints => {
  const delays = new Map<string, ReturnType<typeof setTimeout>>();

  const startDelay = (playerUuid: string) => {
    clearTimeout(delays.get(playerUuid));
    const seconds = toNumber(get().currentGame?.settings.delayBeforeAddingPointsValue);
    delays.set(
      playerUuid,
      setTimeout(() => get().commitPoints(playerUuid), seconds * 1000),
    );
  };

  const endDelay = (playerUuid: string) => {
    clearTimeout(delays.get(playerUuid));
    delays.delete(playerUuid);
    set({ enteringPlayers: get().enteringPlayers.filter((uuid) => uuid !== playerUuid) });
  };

  const setPoints = (playerUuid: string, points: number) =>
    set({
      currentPlayers: get().currentPlayers.map((player) =>
        player.uuid === playerUuid ? { ...player, points } : player,
      ),
    });

  const findPlayer = (playerUuid: string) => get().currentPlayers.find(({ uuid }) => uuid === playerUuid);

  const changePoints = (playerUuid: string, change: (points: number) => number) => {
    const player = findPlayer(playerUuid);
    if (!player) return;
    setPoints(playerUuid, change(player.points));
    startDelay(playerUuid);
    const { enteringPlayers } = get();
    if (!enteringPlayers.includes(playerUuid)) set({ enteringPlayers: [...enteringPlayers, playerUuid] });
  };

  // Points on display are drawn anew then, and get the whole delay to be read.
  useStoreUI.subscribe(({ mode }, before) => {
    if (mode !== before.mode) get().enteringPlayers.forEach(startDelay);
  });

  return {
    enteringPlayers: [],
    updatePointsPlayer: (playerUuid, delta) => changePoints(playerUuid, (points) => points + delta),
    resetPointsPlayer: (playerUuid) => changePoints(playerUuid, () => 0),
    commitPoints: (playerUuid) => {
      endDelay(playerUuid);
      const player = findPlayer(playerUuid);
      if (!player?.points) return;
      const refusal = refusalOf(toNumber(player.scores.at(-1)) + player.points);
      if (!refusal) {
        get().updateGame(playerUuid, player.points);
        return;
      }
      setPoints(playerUuid, 0);
      useStoreModal.getState().openModalAlert({
        title: t("Modal.title.UpdateImpossible"),
        subtitle: refusal,
        color: player.color,
      });
    },
    commitAllPoints: () => {
      for (const playerUuid of get().enteringPlayers) get().commitPoints(playerUuid);
    },
  };
};

const refusalOf = (total: number) => {
  const { scoreMax, scoreMin } = limits;
  if (total > scoreMax) {
    return t("Modal.subtitle.TheMaximumScoreWouldBeExceeded", { value: formatNumber(scoreMax) });
  }
  if (total < scoreMin) {
    return t("Modal.subtitle.TheMinimumScoreWouldBeExceeded", { value: formatNumber(scoreMin) });
  }
  return undefined;
};
