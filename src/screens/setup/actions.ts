import { router } from "expo-router";
import { t } from "@/core/language";
import type { GameRecord, ValidGameFormValues } from "@/core/records";
import { useStoreCounter, useStoreGlobalSettings, useStoreModal } from "@/core/stores";
import { isSameGame, losesScores, onSubmitMG, onSubmitNG, onSubmitRG, type PressOrigin } from "./builders";

/** Checks the form and runs the action only when every field is valid. */
type Submit = (action: (values: ValidGameFormValues) => void) => () => Promise<void>;

/** True while a form may launch: once for each visit, so that a double tap starts one game. */
export type LaunchPermit = { current: boolean };

type Form = { handleSubmit: Submit; reset: () => void; permit: LaunchPermit };

/* New game */

export function createNewGame(values: ValidGameFormValues, marksFirstPlayer?: boolean) {
  startGame(onSubmitNG(values, marksFirstPlayer));
}

export const handlePressNG = ({ handleSubmit, permit }: Omit<Form, "reset">, scrollToTop: () => void) =>
  handleSubmit((values) =>
    launchOnce(permit, () => {
      createNewGame(values, useStoreGlobalSettings.getState().globalSettings.tutorial);
      setTimeout(scrollToTop, 500);
    }),
  )();

/* Stored game played again */

export const handlePressRG = ({ handleSubmit, reset, permit }: Form, game: GameRecord) =>
  handleSubmit((values) =>
    launchOnce(permit, () => {
      startGame(onSubmitRG(values, game));
      reset();
    }),
  )();

/* Stored game modified */

export const handlePressMG = (form: Form, game: GameRecord, origin: PressOrigin) =>
  form.handleSubmit((values) => {
    const leave = () => {
      // Built anew after an answer, so that a launched game starts running now.
      const changed = onSubmitMG(values, game, origin);
      if (origin === "launchButton") launchModified(form, changed);
      else goBack(form, game, changed);
    };
    if (losesScores(game, onSubmitMG(values, game, origin))) {
      useStoreModal.getState().openModalAlert({
        title: t("Modal.title.ModifyGame"),
        subtitle: t("Modal.subtitle.WithTheseNewSettingsAtLeastOnePlayerSScoreWillBeLost"),
        onConfirmPress: leave,
      });
    } else leave();
  })();

const launchModified = ({ reset, permit }: Form, changed: GameRecord) =>
  launchOnce(permit, () => {
    useStoreCounter.getState().replaceGame(changed);
    router.navigate("/counter");
    reset();
  });

function goBack({ reset }: Form, game: GameRecord, changed: GameRecord) {
  const toHistory = () => router.push("/history");
  if (isSameGame(game, changed)) {
    toHistory();
    return;
  }
  useStoreModal.getState().openModalAlert({
    title: t("Modal.title.SaveChanges"),
    onConfirmPress: () => {
      useStoreCounter.getState().replaceGame(changed);
      toHistory();
    },
    onCancelPress: toHistory,
  });
  reset();
}

/* Shared */

function startGame(game: GameRecord) {
  useStoreCounter.getState().addGame(game);
  router.navigate("/counter");
}

function launchOnce(permit: LaunchPermit, launch: () => void) {
  if (!permit.current) return;
  permit.current = false;
  launch();
}
