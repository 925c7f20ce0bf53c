import { useStoreCounter, useStoreTutorial } from "@/core/stores";
import { useTutorial } from "@/hooks";

/** The step that explains the highlight of the last turn: it dims no card. */
export const highlightStep = 8;

/** The player whose card carries the tutorial's tooltip: the first seat's, or the last to have played. */
export function useTooltipCarrier() {
  const isOn = useTutorial();
  const isHighlightStep = useStoreTutorial(({ index }) => index === highlightStep);
  return useStoreCounter(({ currentPlayers }) => {
    if (!isOn) return undefined;
    const lastActive = isHighlightStep && currentPlayers.find(({ isLastActivePlayer }) => isLastActivePlayer);
    return (lastActive || currentPlayers.find(({ position }) => position === 1))?.uuid;
  });
}
