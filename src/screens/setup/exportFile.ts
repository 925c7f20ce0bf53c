/*
 * Passes all stored games to the export, or opens an alert and makes no file when there are none.
 */
import { t } from "@/core/language";
import { useStoreGames, useStoreModal } from "@/core/stores";
import { exportGames } from "@/screens/history/files";

/** Hands every stored game on as one file. */
export async function exportFile() {
  const { games } = useStoreGames.getState();
  if (games.length > 0) return exportGames(games);
  useStoreModal.getState().openModalAlert({
    title: t("Modal.title.Export"),
    subtitle: t("Modal.subtitle.NoGamesToExport"),
  });
}
