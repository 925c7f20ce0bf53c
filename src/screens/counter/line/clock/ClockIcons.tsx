/*
 * Draws the button beside the clock, whose glyph and label tell whether it runs. The stopwatch and
 * timer variants only choose these two and leave the pressing to one shared button. That button
 * never touches the time: it changes the running flag handed down to it, and the ticking follows
 * from there.
 */
import { Icon, type IconName } from "@/components/text";
import { handleHaptics } from "@/core/device";
import { t } from "@/core/language";
import { useStoreCounter, useStoreModal } from "@/core/stores";
import { useLivePlayer, useMode } from "@/hooks";
import { colors, sf } from "@/theme";
import type { CardProps } from "../../cardProps";
import { resumeGame } from "../../playTime";
import { RightContainer } from "../../RightContainer";

type ClockIconProps = Pick<CardProps, "player" | "stylesCard"> & {
  isRunning: boolean;
  setIsRunning: (isRunning: boolean) => void;
  onLongPress: () => void;
};

export function IconStopwatch(props: ClockIconProps) {
  const { isRunning } = props;
  return (
    <ClockButton
      {...props}
      glyph={isRunning ? "timer" : "timer-off"}
      label={t(isRunning ? "a11y.IconStopwatch.stop" : "a11y.IconStopwatch.start")}
    />
  );
}

export function IconTimer(props: ClockIconProps) {
  const { player, isRunning } = props;
  // At exactly 0 the timer still has its ordinary glyph; the other one appears from -1 on.
  const isOver = useLivePlayer(player.uuid, (live) => live.time < 0);
  const runningGlyph = isOver ? "timer-sand-complete" : "timer-sand";
  return (
    <ClockButton
      {...props}
      glyph={isRunning ? runningGlyph : "timer-sand-paused"}
      label={t(isRunning ? "a11y.IconTimer.stop" : "a11y.IconTimer.start")}
    />
  );
}

/** Starts and stops the clock; in a paused game it asks to resume first. */
function ClockButton(props: ClockIconProps & { glyph: IconName; label: string }) {
  const { player, stylesCard, isRunning, setIsRunning, onLongPress, glyph, label } = props;
  const mode = useMode();

  const press = () => {
    handleHaptics();
    const { currentGame } = useStoreCounter.getState();
    // The status is read at the moment of the press. With no game at all the flag is switched
    // directly, as in a running one.
    if (!currentGame || currentGame.status) return setIsRunning(!isRunning);
    useStoreModal.getState().openModalAlert({
      title: t("Modal.title.ResumeGame"),
      onConfirmPress: () => {
        resumeGame();
        // Resuming the game alone would not restart a clock that was stopped by hand. Starting it
        // also sets the flag to resume, so it keeps running when the dialog closes.
        setIsRunning(true);
      },
    });
  };

  return (
    <RightContainer
      playerColor={player.color}
      borderRadius={stylesCard.borderRadiusButton}
      onPress={press}
      onLongPress={onLongPress}
      accessibilityLabel={label}
    >
      <Icon
        name={glyph}
        size={0.65 * stylesCard.heightLineCard}
        color={colors[mode].text}
        style={{ opacity: sf.scoreIconOpacity(mode) }}
      />
    </RightContainer>
  );
}
