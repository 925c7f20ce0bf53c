/*
 * Offers one cell with two roles, chosen by whether the store lists the player in enteringPlayers.
 * While listed, the cell shows the live points and a press commits them; otherwise it shows the
 * undo icon, and a press opens a dialog before anything is deleted.
 */
import { formatNumber, t } from "@/core/language";
import { useStoreCounter, useStoreModal } from "@/core/stores";
import { cellsAtStart } from "@/core/turns";
import { livePlayer, useLivePlayer, useMode } from "@/hooks";
import { colors } from "@/theme";
import { ButtonContainer, type ButtonProps } from "./ButtonContainer";
import { useButtonColors } from "./buttonColors";
import { hasTurnLeft } from "./turns";

/** Shows the player's pending points, which a press adds at once; otherwise it undoes the last turn. */
export function ButtonPoints(props: ButtonProps) {
  const { uuid } = props.player;
  const theme = colors[useMode()];
  const undoColors = useButtonColors("Minus", props.isRunning);
  const isEntering = useStoreCounter((state) => state.enteringPlayers.includes(uuid));
  // A player who is not found live counts as having 0 points.
  const points = useLivePlayer(uuid, (player) => player.points) ?? 0;

  if (!isEntering) {
    return <ButtonContainer {...props} {...undoColors} text="X" onPress={() => askToUndo(uuid)} />;
  }
  // A negative number brings its own sign, so the plus is put only before the others: 4 gives "+4"
  // and 0 gives "+0".
  return (
    <ButtonContainer
      {...props}
      textColor={theme.text}
      backgroundColor={theme.background}
      text={`${points < 0 ? "" : "+"}${formatNumber(points)}`}
      onPress={() => addAtOnce(uuid)}
    />
  );
}

function addAtOnce(playerUuid: string) {
  const { commitPoints, updateGame } = useStoreCounter.getState();
  // Must be read before the commit, which may change the points.
  const hasPoints = !!livePlayer(playerUuid)?.points;
  commitPoints(playerUuid);
  // Pending points of 0 still make a turn, added here as long as the limit allows one.
  if (!hasPoints && hasTurnLeft(playerUuid)) updateGame(playerUuid, 0);
}

function askToUndo(playerUuid: string) {
  const player = livePlayer(playerUuid);
  if (!player) return;
  const { openModalAlert } = useStoreModal.getState();
  // Cells from the start of the game are no turns: [10, 15] with one such cell can lose the 15,
  // but [10] has nothing to undo.
  if (player.scores.length > cellsAtStart(useStoreCounter.getState().currentGame, player.scores)) {
    openModalAlert({
      title: t("Modal.title.DeleteLastEntry"),
      color: player.color,
      onConfirmPress: () => useStoreCounter.getState().deleteLastEntryToScores(playerUuid),
    });
  } else {
    openModalAlert({
      title: t("Modal.title.UpdateImpossible"),
      subtitle: t("Modal.subtitle.NoEntryToDelete"),
      color: player.color,
    });
  }
}
