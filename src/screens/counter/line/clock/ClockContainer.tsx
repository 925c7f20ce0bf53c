/*
 * Joins the parts of a player's clock: the flag says whether it runs, the ticking hook moves the
 * stored time on while it does, and the text and icon show both. A long press on either opens the
 * same reset dialog.
 */
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useStoreModal } from "@/core/stores";
import type { CardProps } from "../../cardProps";
import { Clock } from "./Clock";
import { IconStopwatch, IconTimer } from "./ClockIcons";
import { isInstant, isTimer, resetClock } from "./clockActions";
import { useRunningFlag } from "./useRunningFlag";
import { useTicking } from "./useTicking";

/** The player's clock, and the icon that starts and stops it. */
export function ClockContainer(props: CardProps & { onPress: () => void }) {
  const { player, settings } = props;
  const { clockValue } = settings;
  const flag = useRunningFlag();
  useTicking(props, flag.isRunning);

  const askForReset = () => {
    // Clocks of a single turn start afresh whenever they are shown, so they need no reset by hand.
    if (isInstant(clockValue)) return;
    handleHaptics();
    useStoreModal.getState().openModalAlert({
      title: t(isTimer(clockValue) ? "Modal.title.ResetTimer" : "Modal.title.ResetStopwatch"),
      color: player.color,
      // This sets the time only; whether the clock runs stays with the flag, which the open dialog
      // merely holds.
      onConfirmPress: () => resetClock(player.uuid, settings),
    });
  };

  const ClockIcon = isTimer(clockValue) ? IconTimer : IconStopwatch;
  return (
    <>
      <Clock {...props} onLongPress={askForReset} />
      <ClockIcon {...props} {...flag} onLongPress={askForReset} />
    </>
  );
}
