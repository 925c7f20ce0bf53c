import { useStoreCounter, useStoreTutorial } from "@/core/stores";
import { cardStyles } from "./cardStyles";
import { useLivePlayer } from "./livePlayer";
import { useTutorial } from "./tutorial";
import { useDimensions, useOrientation } from "./useDimensions";

export type { CardStyles } from "./cardStyles";

export function useStyleCard({ numberOfPlayers }: { numberOfPlayers: number }) {
  return cardStyles(numberOfPlayers, useDimensions(), useOrientation());
}

/** The few live values that decide the look of one player's card, each read on its own. */
export function useCard({ playerUuid }: { playerUuid: string }) {
  const isLastActivePlayer = useLivePlayer(playerUuid, (player) => player.isLastActivePlayer);
  const cardOrientation = useLivePlayer(playerUuid, (player) => player.cardOrientation) ?? "0deg";
  const status = useStoreCounter((state) => state.currentGame?.status);
  const indexTutorial = useStoreTutorial((state) => state.index);
  /** Whether the tutorial runs on this very game: all that a card needs to know to carry it. */
  const tutorial = useTutorial();

  return { isLastActivePlayer, cardOrientation, status, indexTutorial, tutorial };
}
