import { router } from "expo-router";
import type { IconName } from "@/components/text";
import type { GameRecord } from "@/core/records";
import { useStoreGames, useStoreModal } from "@/core/stores";

type Action = {
  slug: "recreate" | "modify" | "qrcode" | "cancel";
  icon: IconName;
  run: (game: GameRecord) => void;
};

/** What can be done with a stored game besides counting it. */
export const actions: Action[] = [
  { slug: "recreate", icon: "plus-circle", run: ({ id }) => router.navigate(`/recreateGame/${id}`) },
  { slug: "modify", icon: "pencil-circle", run: ({ id }) => router.navigate(`/modifyGame/${id}`) },
  { slug: "qrcode", icon: "share-circle", run: handleShare },
  { slug: "cancel", icon: "close-circle", run: () => useStoreGames.getState().setFlippedGameId("") },
];

/** With the turns played since its card was drawn. */
function handleShare(shown: GameRecord) {
  const game = useStoreGames.getState().games.find(({ id }) => id === shown.id) ?? shown;
  useStoreModal.getState().openModalQrCode({ game });
}
