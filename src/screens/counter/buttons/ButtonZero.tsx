/*
 * Chooses at the moment of the press between cancelling and passing, by the live points and not by
 * those last drawn.
 */
import { useStoreCounter } from "@/core/stores";
import { livePlayer } from "@/hooks";
import { ButtonContainer, type ButtonProps } from "./ButtonContainer";
import { useButtonColors } from "./buttonColors";
import { hasTurnLeft } from "./turns";

/** Takes back the player's pending points; without any it adds a turn of 0 points. */
export function ButtonZero(props: ButtonProps) {
  const { uuid } = props.player;

  const cancelOrPass = () => {
    const { resetPointsPlayer, updateGame } = useStoreCounter.getState();
    // Points of 0 count as none, so +1 followed by -1 leaves a press that adds a turn.
    if (livePlayer(uuid)?.points) resetPointsPlayer(uuid);
    else if (hasTurnLeft(uuid)) updateGame(uuid, 0);
  };

  return (
    <ButtonContainer
      {...props}
      {...useButtonColors("Plus", props.isRunning)}
      text="0"
      onPress={cancelOrPass}
    />
  );
}
