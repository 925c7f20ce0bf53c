/*
 * Runs the selection mode of the history: start it, toggle games, then delete or export them,
 * which ends it. The mode and the export flag live in a store of their own, but the chosen ids are
 * kept in useStoreGames, so both stores have to change together when a selection ends.
 */
import { create } from "zustand";
import { t } from "@/core/language";
import { useStoreCounter, useStoreGames, useStoreModal, useStoreToast } from "@/core/stores";
import { exportGames } from "./files";

/** Choosing games in the history, to delete or export them. */
export const useStoreSelection = create(() => ({ selectMode: false, isExporting: false }));

export const startSelection = () => {
  useStoreSelection.setState({ selectMode: true });
  useStoreGames.getState().setFlippedGameId("");
};

export const endSelection = () => {
  useStoreSelection.setState({ selectMode: false });
  useStoreGames.getState().setSelectedGamesId([]);
};

/**
 * Sets a new array instead of changing the old one, so subscribers notice and an opened alert
 * keeps its own ids.
 */
export const toggleGame = (id: string) => {
  const { selectedGamesId, setSelectedGamesId } = useStoreGames.getState();
  setSelectedGamesId(
    selectedGamesId.includes(id) ? selectedGamesId.filter((other) => other !== id) : [...selectedGamesId, id],
  );
};

export const handlePressDeleteGames = () => {
  // Read when the alert opens: title, deletion and toast all work from this same list.
  const ids = useStoreGames.getState().selectedGamesId;
  const value = ids.length;
  useStoreModal.getState().openModalAlert({
    title:
      value === 1 ? t("Modal.title.RemoveSelectedGame") : t("Modal.title.RemoveSelectedGames", { value }),
    onConfirmPress: () => {
      useStoreCounter.getState().removeGames(ids);
      endSelection();
      useStoreToast.getState().openToast({
        text: value === 1 ? t("Toast.OneGameDeleted") : t("Toast.SeveralGamesDeleted", { value }),
      });
    },
  });
};

export const handleExportGames = async () => {
  const { games, selectedGamesId } = useStoreGames.getState();
  useStoreSelection.setState({ isExporting: true });
  // Filtering the games gives them in the order of the list, not in that of the taps.
  await exportGames(games.filter(({ id }) => selectedGamesId.includes(id)));
  endSelection();
  useStoreSelection.setState({ isExporting: false });
};
