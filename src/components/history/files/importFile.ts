import { t } from "@/core/language";
import { useStoreModal } from "@/core/stores";
import { debugLogs } from "@/core/switches";
import { pickTextFile } from "@/platform/files";
import { storeGames } from "../storeGames";
import { tooLarge, validateGames } from "./validateGames";

/** No file of ours comes near it, and reading one costs several times its size in memory. */
const bytesMax = 20_000_000;

/** Lets the user pick a file of games; one that isn't sound in every game changes nothing. */
export const importFile = async () => {
  const { openModalAlert } = useStoreModal.getState();
  const refuse = (subtitle: string) => openModalAlert({ title: t("Modal.title.Error"), subtitle });

  const value = await readPickedFile().catch(() => undefined);
  if (value === "cancelled") return;
  if (value === "tooLarge") return refuse(tooLarge());

  const result = validateGames(value?.json);
  if (!result.success) {
    if (debugLogs) console.log("gamesAreValid.error", result.error);
    return refuse(typeof result.error === "string" ? result.error : t("Modal.subtitle.UpdateThenTryAgain"));
  }
  try {
    storeGames(result.data);
    openModalAlert({
      title: t("Modal.title.Import"),
      subtitle: t("Modal.subtitle.TheGamesHaveBeenImported"),
    });
  } catch (error) {
    refuse((error as Error).message);
  }
};

const readPickedFile = async () => {
  const picked = await pickTextFile(bytesMax);
  return typeof picked === "string" ? picked : { json: JSON.parse(picked.text) as unknown };
};
