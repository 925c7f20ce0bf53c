import { t } from "@/core/language";
import { useStoreModal } from "@/core/stores";
import { debugLogs } from "@/core/switches";
import { pickTextFile } from "@/platform/files";
import { storeGames } from "../storeGames";
import { tooLarge, type Validation, validateGames } from "./validateGames";

/** No file of ours comes near it, and reading one costs several times its size in memory. */
const bytesMax = 20_000_000;

/** Lets the user pick a file of games; one that isn't sound in every game changes nothing. */
export const importFile = async () => {
  const { openModalAlert } = useStoreModal.getState();
  const refuse = (subtitle: string) => openModalAlert({ title: t("Modal.title.Error"), subtitle });

  const result = await readPickedFile();
  if (result === "cancelled") return;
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

const readPickedFile = async (): Promise<Validation | "cancelled"> => {
  try {
    const picked = await pickTextFile(bytesMax);
    if (picked === "cancelled") return picked;
    if (picked === "tooLarge") return { success: false, error: tooLarge() };
    return validateGames(JSON.parse(picked.text));
  } catch (error) {
    return { success: false, error };
  }
};
