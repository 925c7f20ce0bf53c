/*
 * Turns games into JSON text and hands it to shareTextFile under a name made from them. Each game
 * goes through inRange first, and the text is measured before it is shared, so that the import's
 * limits are met at the time of writing. Failures end in an alert, not in a rejected promise.
 */
import { t } from "@/core/language";
import type { GameRecord } from "@/core/records";
import { useStoreModal } from "@/core/stores";
import { shareTextFile } from "@/platform/files";
import { inRange } from "../gameSchema";
import { isTooLarge, tooLarge } from "./validateGames";

/** Writes games to one file, which the import reads, and offers it to others. */
export const exportGames = async (games: GameRecord[]) => {
  const { openModalAlert } = useStoreModal.getState();
  try {
    const text = JSON.stringify(games.map(inRange));
    if (isTooLarge(text)) return openModalAlert({ title: t("Modal.title.Error"), subtitle: tooLarge() });
    // Only this answer needs a word to the user; any other ends quietly.
    if ((await shareTextFile(fileName(games), text)) === "unavailable")
      openModalAlert({
        title: t("Modal.title.SharingNotAvailable"),
        subtitle: t("Modal.subtitle.UnableToShareGames"),
      });
  } catch (error) {
    console.error("The export failed", error);
    openModalAlert({ title: t("Modal.title.Error"), subtitle: t("Modal.subtitle.UnableToSaveGames") });
  }
};

/** One game is named by the local time of its last change, several by their number. */
export const fileName = (games: GameRecord[]): string => {
  const [game] = games;
  const stem =
    game && games.length === 1 ? localMoment(game.updatedAt) : `${games.length} ${t("utils.games")}`;
  return `Pentarvo_${stem}.json`;
};

const localMoment = (text: string) => {
  const date = new Date(text);
  const twoDigits = (value: number) => String(value).padStart(2, "0");
  // getMonth counts from 0, so March, which is 2, becomes "03".
  const day = [date.getFullYear(), twoDigits(date.getMonth() + 1), twoDigits(date.getDate())].join("-");
  return `${day}_${twoDigits(date.getHours())}-${twoDigits(date.getMinutes())}`;
};
