import type { PlayerRecord } from "@/core/records";
import { useStoreCounter } from "@/core/stores";

/** One value of a player as it is now: a view redraws only when the value that it reads changes. */
export const useLivePlayer = <Value>(uuid: string, read: (player: PlayerRecord) => Value) =>
  useStoreCounter((state) => {
    const player = state.currentPlayers.find((candidate) => candidate.uuid === uuid);
    return player && read(player);
  });
