/*
 * Counts the stored games and, if there are none, only says so. Otherwise it asks, and the confirm
 * callback removes them and shows a toast.
 */
import { t } from "@/core/language";
import { getAllGames } from "@/core/storage";
import { useStoreCounter, useStoreModal, useStoreToast } from "@/core/stores";

/** Deletes every game after a question; settings, players and favourites stay. */
export const deleteGames = () => {
  const { openModalAlert } = useStoreModal.getState();
  // Taken once, before the question: the toast needs the number after the games are gone.
  const count = getAllGames().length;
  if (count === 0)
    return openModalAlert({
      title: t("Modal.title.RemoveGames"),
      subtitle: t("Modal.subtitle.NoGameToRemove"),
    });

  openModalAlert({
    title: count === 1 ? t("Modal.title.RemoveOneGame") : t("Modal.title.RemoveValueGames", { value: count }),
    onConfirmPress: () => {
      useStoreCounter.getState().removeGames();
      useStoreToast.getState().openToast({
        text: count === 1 ? t("Toast.OneGameDeleted") : t("Toast.SeveralGamesDeleted", { value: count }),
      });
    },
  });
};
