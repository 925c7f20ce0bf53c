/*
 * Turns a press into one step of pending points and a hold into repeated larger steps, both
 * through the same check of the turn limit.
 */
import { handleHaptics } from "@/core/device";
import { toNumber } from "@/core/ranking";
import { useStoreCounter } from "@/core/stores";
import { ButtonContainer, type ButtonProps } from "./ButtonContainer";
import { useButtonColors } from "./buttonColors";
import { useHeldButton } from "./heldButtons";
import { hasTurnLeft } from "./turns";

/** Adds its value to the player's pending points; held, a multiple of it again and again. */
export function ButtonUpdateScore(props: ButtonProps & { value: number; index: number }) {
  const { value, index, player, settings } = props;
  // Indexes 0 to 2 are the adding row, 3 to 5 the subtracting one.
  const colors = useButtonColors(index < 3 ? "Plus" : "Minus", props.isRunning);
  const { hold, release } = useHeldButton();

  const add = (points: number) => {
    // Checked before each step, also during a hold; the result tells the caller whether points
    // were added.
    const isAllowed = hasTurnLeft(player.uuid);
    if (isAllowed) useStoreCounter.getState().updatePointsPlayer(player.uuid, points);
    return isAllowed;
  };
  const addMultiple = () => {
    // A step of a hold does not pass through the press handler of ButtonContainer, so it vibrates
    // here, and only if it counted.
    if (add(value * toNumber(settings.multiplierFactorLongPressValue))) handleHaptics("counter");
  };

  return (
    <ButtonContainer
      {...props}
      {...colors}
      text={value > 0 ? `+${value}` : `${value}`}
      onPress={() => add(value)}
      onLongPress={() => hold(addMultiple)}
      onPressOut={release}
    />
  );
}
