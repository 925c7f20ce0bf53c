import type { PlayerRecord } from "@/core/records";
import { useStoreCounter } from "@/core/stores";

/** A player of the current game as it is now. */
export const livePlayer = (uuid: string) =>
  useStoreCounter.getState().currentPlayers.find((player) => player.uuid === uuid);

/** One value of that player: a view redraws only when the value that it reads changes. */
export const useLivePlayer = <Value>(uuid: string, read: (player: PlayerRecord) => Value) =>
  useStoreCounter((state) => {
    const player = state.currentPlayers.find((candidate) => candidate.uuid === uuid);
    return player && read(player);
  });
